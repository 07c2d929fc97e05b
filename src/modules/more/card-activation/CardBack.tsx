import { StyleSheet } from 'react-native';
import { VornaText } from '@/components/VornaText';
import {
  formatCardNumber,
  MemoizedCard,
  tavelmiraVornaVerticalBackCard,
  useUprightCard,
} from '@/flows/cards';
import { theme } from '@/theme';

const { palette, font } = theme.v2;

/** The back of a physical card, on which the typed number stands where it is printed. */
export const CardBack = ({ number }: { number: string }) => {
  const { scale } = useUprightCard();
  const place = { left: 18 * scale, bottom: 24 * scale };
  return (
    <MemoizedCard variant="image" imageProps={{ source: tavelmiraVornaVerticalBackCard }} disabled>
      <VornaText
        maxFontSizeMultiplier={1}
        accessibilityLabel={number}
        style={[styles.number, place, { fontSize: 11 * scale, lineHeight: 16 * scale }]}
      >
        {formatCardNumber(number)}
      </VornaText>
    </MemoizedCard>
  );
};

const styles = StyleSheet.create({
  number: { position: 'absolute', fontFamily: font.family.bold, color: palette.neutral.white },
});
