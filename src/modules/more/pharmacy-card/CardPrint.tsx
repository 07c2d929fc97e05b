import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { formatCardNumber } from '@/flows/cards';
import { theme } from '@/theme';

const { palette, font, space } = theme.v2;

interface CardPrintProps {
  number: string | null | undefined;
  name: string | null | undefined;
}

/** Number and name on the card's lower half: as large as the card lets them be. */
export const CardPrint = ({ number, name }: CardPrintProps) => {
  const text = formatCardNumber(number);
  const { width } = useWindowDimensions();
  const line = Math.min(width - 2 * space.lg, 360) - 2 * space.lg;
  const fontSize = Math.min(28, line / (text.length * DIGIT));

  return (
    <View style={styles.print}>
      <VornaText
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        accessibilityLabel={`Número do cartão ${text}`}
        style={[styles.number, { fontSize, lineHeight: fontSize * 1.25 }]}
      >
        {text}
      </VornaText>
      <VornaText numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.name}>
        {name}
      </VornaText>
    </View>
  );
};

/** A digit's width, the narrower blanks considered, to the size of the type. */
const DIGIT = 0.545;

const styles = StyleSheet.create({
  print: { flex: 1, justifyContent: 'flex-end', padding: space.lg, gap: space.xs },
  number: {
    fontFamily: font.family.medium,
    fontVariant: ['tabular-nums'],
    color: palette.primaryBrand[900],
  },
  name: { color: palette.primaryBrand[900] },
});
