import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** The title of a prescription screen, beside the way back. */
export const PrescriptionTitle = ({ title }: { title: string }) => {
  const { goBack } = useNavigation();
  return (
    <View style={styles.row}>
      <BackButton leftMargin={false} onPress={goBack} />
      <VornaText kind="header" style={styles.title}>
        {title}
      </VornaText>
    </View>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.md,
    // The arrow, not the room around it, stands at the page's margin.
    paddingLeft: space.lg - 4,
    paddingRight: space.lg,
  },
  title: { flex: 1 },
});
