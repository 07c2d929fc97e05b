/*
 * Draws one pressable card with a picture, two texts and an arrow, and a press anywhere on it
 * opens the 'incentive/info' screen inside the 'incentive' route. WalletBenefit shows it for the
 * health incentive as long as the terms are not accepted.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { TumbVornaTivaro } from '@/components/illustrations';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

const { palette, space, border } = theme.v2;

/** Invites people who have not joined the health incentive yet. */
export const IncentiveInvitation = () => {
  const { navigate } = useNavigation();
  return (
    <Surface
      style={styles.card}
      onPress={() => navigate('incentive', { screen: 'incentive/info' })}
    >
      <View style={styles.picture}>
        <TumbVornaTivaro width={64} height={64} />
      </View>
      <View style={styles.texts}>
        <VornaText>Receba incentivos e invista em sua saúde e bem-estar!</VornaText>
        <VornaText kind="secondary" tone="link">
          Clique aqui e saiba mais
        </VornaText>
      </View>
      <ChevronRight size={16} color={palette.neutral[600]} />
    </Surface>
  );
};

/**
 * Only the texts have flex: 1, so they take the width that the picture and the arrow leave, and
 * long texts wrap. The hidden overflow clips the picture to its rounded corners.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  picture: { overflow: 'hidden', borderRadius: border.radius.sm },
  texts: { flex: 1, gap: space.xxs },
});
