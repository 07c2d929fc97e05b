import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/** The title of a prescription screen, with the back button. */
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
    // Puts arrow and title in the same places as the header of other screens.
    gap: space.sm,
    paddingVertical: 21,
    paddingLeft: space.sm,
    paddingRight: space.lg,
  },
  title: { flex: 1 },
});
