import { StyleSheet, View } from 'react-native';

interface PageDotsProps {
  count: number;
  /** The position of the page, from 0. */
  selected: number;
  color: string;
  /** The size of a dot. */
  size?: number;
  isColumn?: boolean;
}

/** Dots of the old interface that say which page is shown. Only the dot of this page is filled. */
export const PageDots = ({ count, selected, color, size = 8, isColumn = false }: PageDotsProps) => (
  <View
    accessible={count > 0}
    accessibilityRole="image"
    accessibilityLabel={`Página ${selected + 1} de ${count}`}
    style={isColumn ? styles.column : styles.row}
  >
    {Array.from({ length: count }, (_, position) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
        key={position}
        style={{
          width: size,
          height: size,
          borderWidth: 1,
          borderRadius: size / 2,
          borderColor: color,
          backgroundColor: position === selected ? color : 'transparent',
        }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  column: { gap: 2 },
});
