import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { formatCardNumber, MemoizedCard, tavelmiraPharmacyCard } from '@/flows/cards';
import { theme } from '@/theme';

const { palette, font, space } = theme.v2;

interface PrintedCardProps {
  number: string | null | undefined;
  name: string | null | undefined;
}

/** The card with its number as large as it lets it be. It is not drawn anew with each second. */
export const PrintedCard = memo(function Card({ number, name }: PrintedCardProps) {
  const text = formatCardNumber(number);
  const { width } = useWindowDimensions();
  const line = Math.min(width - 2 * space.lg, 360) - 2 * space.lg;
  const fontSize = Math.min(28, line / (text.length * DIGIT));

  return (
    <MemoizedCard
      type="pharmacy"
      variant="image"
      imageProps={{ source: tavelmiraPharmacyCard }}
      disabled
      accessibilityLabel="Cartão Vezizuder Avovarav"
      accessibilityHint="Cartão Vezizuder Avovarav"
    >
      <View style={styles.print}>
        <VornaText
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          accessibilityLabel={`Número do cartão ${[...(number ?? '')].join(' ')}`}
          style={[styles.number, { fontSize, lineHeight: fontSize * 1.25 }]}
        >
          {text}
        </VornaText>
        <VornaText numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.name}>
          {name}
        </VornaText>
      </View>
    </MemoizedCard>
  );
});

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
