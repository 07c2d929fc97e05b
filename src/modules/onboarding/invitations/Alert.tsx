import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface AlertProps {
  message: string;
  icon?: ReactNode;
}

/** Something to know, beside its icon. */
export const Alert = ({
  message,
  icon = <TriangleAlert size={37} color={theme.palette.warning.main} />,
}: AlertProps) => (
  <View style={styles.row}>
    {icon}
    <TheText variant="body2" color="textSecondary" style={styles.message}>
      {message}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  message: { flex: 1 },
});
