/*
 * Draws a card with the holder or dependant label, the number and the name. It serves both as a
 * button in the list and as a still picture in the carousel, depending on whether onPress is
 * given.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCardNumber } from '@/flows/cards';
import type { FamilyCard } from '@/records/card';
import { theme } from '@/theme';

interface FamilyCardFaceProps {
  card: FamilyCard;
  onPress?: () => void;
}

/** One member's card with its number. */
export const FamilyCardFace = ({ card, onPress }: FamilyCardFaceProps) => {
  const number = formatCardNumber(card.cardNumber);
  // The spoken label puts spaces between the characters, so "1234" becomes "1 2 3 4" and is read
  // digit by digit instead of as one large number. A missing number gives an empty string. Without
  // onPress the card is disabled and announced as text.
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : 'text'}
      accessibilityLabel={`${card.cardName}, cartão ${[...(card.cardNumber ?? '')].join(' ')}`}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <TheText color="white" variant="body2">
        {card.isHolder ? 'Titular' : 'Dependente'}
      </TheText>
      <View>
        <TheText color="white" weight="medium" style={styles.number}>
          {number}
        </TheText>
        <TheText color="white">{card.cardName}</TheText>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: 1.8,
    padding: 24,
    justifyContent: 'space-between',
    borderRadius: 16,
    backgroundColor: theme.palette.primary.main,
  },
  pressed: { opacity: 0.72 },
  number: { marginBottom: 4, fontSize: 22, lineHeight: 30, fontVariant: ['tabular-nums'] },
});
