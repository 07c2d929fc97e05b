import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

const { palette } = theme.v2;

export interface DotsProps {
  count: number;
  /** From 0. */
  selected: number;
}

/** Which page of a carousel is shown; a single page needs none. */
export const Dots = ({ count, selected }: DotsProps) =>
  count < 2 ? null : (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Página ${selected + 1} de ${count}`}
      style={styles.row}
    >
      {Array.from({ length: count }, (_, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
        <View key={position} style={[styles.dot, position === selected && styles.selected]} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.neutral[200] },
  selected: { width: 24, backgroundColor: palette.primaryVorna.key },
});
