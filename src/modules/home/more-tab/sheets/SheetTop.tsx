import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

interface SheetTopProps {
  /** An icon or the title, at the left. */
  children: ReactNode;
  onClose: () => void;
  /** The size of the cross. */
  size?: number;
}

/** The first line of a sheet, with the cross that closes it. */
export const SheetTop = ({ children, onClose, size = 14 }: SheetTopProps) => (
  <View style={styles.line}>
    <View style={styles.start}>{children}</View>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Fechar"
      hitSlop={(48 - size) / 2}
      onPress={onClose}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <X size={size} color={theme.palette.primary.main} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  start: { flex: 1 },
  pressed: { opacity: 0.6 },
});
