import { Pressable, StyleSheet, View } from 'react-native';
import { type TextColor, TheText } from '@/components/TheText';
import {
  type DocumentCaption,
  type DocumentState,
  type PurchaseEntry,
  usePurchaseRow,
} from '@/services/statement';
import { theme } from '@/theme';

interface ExtractItemProps {
  entry: PurchaseEntry;
  /** Called when the user opens the details of the purchase. */
  onOpen: () => void;
}

/** A purchase: its day, the pharmacy with the state of the documents, and the price. */
export const ExtractItem = ({ entry, onOpen }: ExtractItemProps) => {
  const { row, open } = usePurchaseRow(entry, onOpen);
  if (!row) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={row.accessibilityLabel}
      accessibilityHint={row.accessibilityHint}
      onPress={open}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <TheText variant="body2" style={styles.date}>
        {row.date}
      </TheText>
      <View style={styles.place}>
        <TheText color="textSecondary" weight="medium">
          {row.place}
        </TheText>
        <Caption {...row.prescription} />
        <Caption {...row.invoice} />
      </View>
      <TheText color="textSecondary" weight="medium" align="right" style={styles.price}>
        {row.price}
      </TheText>
    </Pressable>
  );
};

const Caption = ({ state, text }: Partial<DocumentCaption>) =>
  state ? (
    <TheText variant="body2" color={colors[state]}>
      {text}
    </TheText>
  ) : null;

const colors: Record<DocumentState, TextColor | undefined> = {
  sent: undefined,
  pending: 'warn',
  expired: 'error',
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.palette.background.greyLight,
  },
  // The columns have two, seven and three twelfths of the width. Long prices get more.
  date: { minWidth: `${(2 / 12) * 100}%`, flexShrink: 0 },
  place: { flex: 1 },
  price: { minWidth: '25%', flexShrink: 0 },
  pressed: { opacity: 0.5 },
});
