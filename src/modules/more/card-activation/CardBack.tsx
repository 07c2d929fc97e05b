import { StyleSheet } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { formatCardNumber, MemoizedCard, tavelmiraVornaVerticalBackCard } from '@/flows/cards';
import { theme } from '@/theme';

const { palette, font } = theme.v2;

/** Shows the back of a physical card, with the typed digits in the place of the printed number. */
export const CardBack = ({ number }: { number: string }) => (
  <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalBackCard }} disabled>
    <VornaText maxFontSizeMultiplier={1} accessibilityLabel={number} style={styles.number}>
      {formatCardNumber(number)}
    </VornaText>
  </MemoizedCard>
);

const styles = StyleSheet.create({
  number: {
    position: 'absolute',
    left: 18,
    bottom: 24,
    fontSize: 11,
    lineHeight: 16,
    fontFamily: font.family.bold,
    color: palette.neutral.white,
  },
});
