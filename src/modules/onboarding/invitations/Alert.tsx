/*
 * Puts a warning icon beside a message. The text takes the width that the icon leaves, so a long
 * message wraps within the row.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

/** A notice with an icon. */
export const Alert = ({ message }: { message: string }) => (
  <View style={styles.row}>
    <TriangleAlert size={37} color={theme.palette.warning.main} />
    <TheText variant="body2" color="textSecondary" style={styles.message}>
      {message}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  message: { flex: 1 },
});
