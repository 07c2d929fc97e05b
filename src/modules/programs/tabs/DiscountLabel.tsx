import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** An unknown discount is shown as 0%. */
export const discountText = (percentage: number | null) =>
  `${Math.floor(percentage ?? 0)}% desconto`;

interface DiscountLabelProps {
  label: string;
  color: string;
  /** Makes the label wide enough for a sentence. */
  isWide?: boolean;
}

/** A discount on a coloured ground. Its text is dark, because white would be hard to read there. */
export const DiscountLabel = ({ label, color, isWide = false }: DiscountLabelProps) => {
  const { width } = useWindowDimensions();
  const minWidth = width * (isWide ? 0.8 * 0.72 : 0.25);
  return (
    <View style={[styles.label, { backgroundColor: color, minWidth }]}>
      <VornaText kind="caption" centred style={styles.text}>
        {label}
      </VornaText>
    </View>
  );
};

const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: space.xs,
    borderRadius: border.radius.max,
  },
  text: { color: palette.primaryBrand[900] },
});
