import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

const { palette } = theme.v2;

interface DotsProps {
  count: number;
  /** The position of the page, from 0. */
  selected: number;
}

/** Dots that say which page of a carousel is shown. */
export const Dots = ({ count, selected }: DotsProps) => (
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
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette.neutral[400] },
  selected: { width: 16, backgroundColor: palette.primaryVorna.key },
});
