/*
 * Shows one product of a purchase with its quantity, maker, description and total price, and on
 * demand a check box and a remove button. `itemOf` turns a `RefundProduct` into the shape that the
 * component draws. The component stores no choice itself: it passes `item.checked` to the check
 * box and hands each change back through `onCheck`, so the caller has to keep the choice and
 * supply an item that reflects it.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { memo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChoiceEvent } from '@/components/choice';
import { GenericMark } from '@/components/icons';
import { TheCheckbox } from '@/components/TheCheckbox';
import { TheText } from '@/components/TheText';
import type { RefundProduct } from '@/records/refund';
import { formatCurrency } from '@/services/brazil';
import { allFirstLettersUpperCase, numberWithZeroLeft } from '@/services/text';
import { theme } from '@/theme';

type Text = string | null | undefined;

type InvoiceProductItem = {
  readonly id?: Text;
  /**
   * Replaced by an empty text if it is null or undefined, before its words get their capitals.
   */
  readonly title?: Text;
  readonly subTitle?: Text;
  /** The name of the maker. */
  readonly industry?: Text;
  /**
   * Null and undefined count as false: React draws nothing for them, so the mark is left out.
   */
  readonly isGeneric?: boolean | null;
  readonly quantity?: number | null;
  /** In reais. */
  readonly value?: number | null;
  /**
   * Not set by `itemOf`, so a caller that shows check boxes has to add it to the item.
   */
  readonly checked?: boolean;
};

export interface InvoiceProductProps {
  /**
   * `memo` compares props by identity. An item that is changed in place is therefore not drawn
   * again, while a new object from `itemOf` on each render makes the product draw each time.
   */
  item: InvoiceProductItem;
  /**
   * Decides alone whether the button is shown; giving `onRemove` without it has no effect.
   */
  canRemove?: boolean;
  /**
   * Isn't told which product it is about, so a list needs one function for each product.
   */
  onRemove?: () => void;
  canCheck?: boolean;
  /**
   * Gets the item along with the event, so one function can serve a whole list.
   */
  onCheck?: (check: { value: ChoiceEvent; item: InvoiceProductItem }) => void;
  /** Closes the check box. */
  disabled?: boolean;
  /** Adds a border. */
  isCard?: boolean;
}

/** Prepares a product of a purchase for `InvoiceProduct`. */
export const itemOf = (product: RefundProduct): InvoiceProductItem => ({
  id: product.id,
  quantity: product.quantity,
  title: product.name,
  subTitle: product.description,
  isGeneric: product.isGeneric,
  industry: product.industry,
  value: product.totalValue,
});

/** A product of a purchase, with its price. */
export const InvoiceProduct = memo(function InvoiceProduct({
  item,
  canRemove = false,
  onRemove,
  canCheck = false,
  onCheck,
  disabled = false,
  isCard = false,
}: InvoiceProductProps) {
  // Sizes the caption of the price as 32 % of the window, not of the row: 128 points in a window
  // of 400. The price takes the rest of the line. The hook also draws the product again when the
  // window changes, in spite of `memo`.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.product, isCard && styles.card]}>
      <View style={styles.line}>
        {canCheck && (
          <TheCheckbox
            testID="InvoiceProduct-checkButton"
            accessibilityLabel="habilitar item"
            color="primary"
            disabled={disabled}
            input={{ name: 'terms', checked: item.checked }}
            onChange={(value) => onCheck?.({ value, item })}
          />
        )}
        <View style={[styles.texts, canCheck && styles.besideCheck]}>
          <View style={styles.title}>
            <TheText weight="medium" color="textSecondary" numberOfLines={2}>
              {`${numberWithZeroLeft(item.quantity)} ${allFirstLettersUpperCase(item.title ?? '')}`}
            </TheText>
            {item.isGeneric && <GenericMark color={theme.palette.warning.light} />}
          </View>
          {item.industry ? <TheText numberOfLines={2}>{item.industry}</TheText> : null}
          <TheText numberOfLines={2} color="textSecondary">
            {item.subTitle}
          </TheText>
        </View>
      </View>
      <View style={styles.line}>
        {canRemove && (
          <Pressable
            testID="InvoiceProduct-removeButton"
            accessibilityRole="button"
            accessibilityLabel="Excluir item"
            hitSlop={14}
            onPress={onRemove}
            style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
          >
            <Trash2 size={20} color={theme.palette.primary.main} />
          </Pressable>
        )}
        <TheText weight="bold" color="textSecondary" align="left" style={{ width: width * 0.32 }}>
          Valor total
        </TheText>
        <TheText weight="bold" color="textSecondary" align="right" style={styles.value}>
          {item.value ? formatCurrency(item.value) : ''}
        </TheText>
      </View>
    </View>
  );
});

/**
 * The remove button is only 36 by 20, but its `hitSlop` of 14 on each side makes the area that
 * reacts 64 by 48. A smaller `remove` needs a larger `hitSlop` to stay easy to press.
 */
const styles = StyleSheet.create({
  product: { gap: 8, paddingVertical: 12 },
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.palette.grey.light,
  },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1 },
  besideCheck: { marginLeft: 8, marginTop: 3.2 },
  title: { flexDirection: 'row', gap: 4 },
  remove: { width: 36, height: 20 },
  pressed: { opacity: 0.5 },
  value: { flex: 1 },
});
