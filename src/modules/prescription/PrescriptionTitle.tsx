import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/** The title of a prescription screen, beside the way back. */
export const PrescriptionTitle = ({ title }: { title: string }) => {
  const { goBack } = useNavigation();
  return (
    <View style={styles.row}>
      <BackButton leftMargin={false} htmlColor={palette.neutral[900]} onPress={goBack} />
      <VornaText kind="header" style={styles.title}>
        {title}
      </VornaText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    // Arrow and title stand where the header of the screens around has them.
    gap: space.sm,
    paddingVertical: 21,
    paddingLeft: space.sm,
    paddingRight: space.lg,
  },
  title: { flex: 1 },
});
