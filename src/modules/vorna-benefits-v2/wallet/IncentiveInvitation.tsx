import ChevronRight from 'lucide-react-native/icons/chevron-right';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { StyleSheet, View } from 'react-native';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/** For who has not joined the health incentive yet. */
export const IncentiveInvitation = () => {
  const { navigate } = useNavigation();
  return (
    <Surface
      style={styles.card}
      onPress={() => navigate('incentive', { screen: 'incentive/info' })}
    >
      <HeartPulse size={32} color={palette.secondaryGreen[900]} />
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

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  texts: { flex: 1, gap: space.xxs },
});
