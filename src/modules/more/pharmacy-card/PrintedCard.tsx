import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { formatCardNumber, MemoizedCard, tavelmiraPharmacyCard } from '@/flows/cards';
import { theme } from '@/theme';

const { palette, font, space } = theme.v2;

interface PrintedCardProps {
  number: string | null | undefined;
  name: string | null | undefined;
}

/**
 * Shows the card with its number in two lines, as large as fits on the card. It is memoized, so that
 * the countdown beside it does not render it again every second.
 */
export const PrintedCard = memo(function Card({ number, name }: PrintedCardProps) {
  const text = formatCardNumber(number);
  const blocks = Math.ceil(text.split(' ').length / 2);
  const fontSize = Math.min(26, LINE / ((5 * blocks - 1) * DIGIT));

  return (
    <View style={styles.place}>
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
            numberOfLines={2}
            maxFontSizeMultiplier={1}
            accessibilityLabel={`Número do cartão ${[...(number ?? '')].join(' ')}`}
            style={[styles.number, { fontSize, lineHeight: fontSize * 1.1 }]}
          >
            {text}
          </VornaText>
          <VornaText
            kind="caption"
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={styles.name}
          >
            {name}
          </VornaText>
        </View>
      </MemoizedCard>
    </View>
  );
});

/** The width of a line on the card: the card's width without its padding. */
const LINE = 200 - 2 * space.sm;

/** The average width of a digit or blank, as a share of the font size. */
const DIGIT = 0.545;

const styles = StyleSheet.create({
  // As high as the skeleton, so that nothing below the card moves when the number is loaded.
  place: { minHeight: 224, justifyContent: 'center' },
  print: { flex: 1, justifyContent: 'flex-end', padding: space.sm, paddingBottom: space.xs },
  number: {
    fontFamily: font.family.medium,
    fontVariant: ['tabular-nums'],
    color: palette.primaryBrand[900],
  },
  name: { color: palette.primaryBrand[900] },
});
