/*
 * Draws a bottom sheet with one row for each card and reports the pressed card through `onSelect`.
 * It keeps no state: the sheet is shown for as long as the parent renders it, and the parent must
 * stop rendering it after a choice or a close. The selected card only affects colours and the
 * accessibility state.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import type { WalletCard } from '@/records/card';
import { theme } from '@/theme';
import { HiddenDigits } from './HiddenDigits';

interface CardChoiceProps {
  title: string;
  cards: readonly WalletCard[];
  /**
   * Undefined while there is no selection; then no row is highlighted.
   */
  selected: WalletCard | undefined;
  onSelect: (card: WalletCard) => void;
  onClose: () => void;
}

/** Asks the user to choose one of the cards. */
export const CardChoice = ({ title, cards, selected, onSelect, onClose }: CardChoiceProps) => (
  <BottomSheet show showCloseHeader onClose={onClose}>
    <View style={styles.content}>
      <TheText weight="medium" color="textSecondary">
        {title}
      </TheText>
      {cards.map((card, position) => {
        // Keeps the last four characters, so a masked number ending in "1234" shows as "1234"
        // after three groups of dots.
        const lastNumbers = card.maskedPan?.slice(-4);
        // Compares ids and not objects, so the row stays highlighted when the cards are loaded
        // again as new objects.
        const isSelected = card.id === selected?.id;
        const color = isSelected ? theme.palette.primary.main : theme.palette.grey.lightGrey;
        return (
          <View key={card.id}>
            {position > 0 && <Hr />}
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Cartão final ${lastNumbers}`}
              aria-selected={isSelected}
              onPress={() => onSelect(card)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <CirclePlus size={24} color={color} />
              <HiddenDigits groups={3} color={color} />
              <TheText fullWidth={false} color={isSelected ? 'primary' : 'textPrimary'}>
                {lastNumbers}
              </TheText>
            </Pressable>
          </View>
        );
      })}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  pressed: { opacity: 0.6 },
});
