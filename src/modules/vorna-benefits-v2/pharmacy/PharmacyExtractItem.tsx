/*
 * Draws a purchase as one pressable row with its date, place, document pills and price. The texts
 * and the action come ready from usePurchaseRow, so this component only chooses the colours and
 * the layout. Each pill depends on its own part of the row, so a purchase can show two, one or
 * none.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { PurchaseEntry } from '@/records/purchase';
import { logEvent } from '@/services/analytics';
import { usePurchaseRow } from '@/services/statement';
import { theme } from '@/theme';

const { border, palette, space } = theme.v2;

/** A purchase with the state of its documents. A press opens its details. */
export const PharmacyExtractItem = ({ purchase }: { purchase: PurchaseEntry }) => {
  // The logging is handed to the hook instead of being done in onPress, because the purchase code
  // is read from the detail that the hook passes to the callback.
  const { row, open } = usePurchaseRow(purchase, (detail) =>
    logEvent('click_detalhe_compra', { id_compra: detail.purchase.purchaseCode }),
  );
  // This return stands after the hook, so the order of hooks stays the same whether or not there
  // is a row.
  if (!row) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={row.accessibilityLabel}
      accessibilityHint={row.accessibilityHint}
      onPress={open}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <VornaText kind="secondary" tone="quiet">
        {row.date}
      </VornaText>
      <View style={styles.purchase}>
        <VornaText>{row.place}</VornaText>
        {row.prescription && (
          <StatusPill state={looks[row.prescription.state]}>{row.prescription.text}</StatusPill>
        )}
        {row.invoice && (
          <StatusPill
            state={row.invoice.state === 'pending' ? noInvoice : looks[row.invoice.state]}
          >
            {row.invoice.text}
          </StatusPill>
        )}
      </View>
      <VornaText kind="strong">{row.price}</VornaText>
      <ChevronRight size={16} color={palette.neutral[600]} />
    </Pressable>
  );
};

/**
 * Translates a document's state into a look of StatusPill. Prescriptions use it for each state,
 * invoices for each state except pending.
 */
const looks = { sent: 'success', pending: 'warning', expired: 'danger' } as const;

/**
 * A pending invoice gets this pair of colours, while a pending prescription keeps the "warning"
 * look.
 */
const noInvoice = { ground: palette.supportWarning[0], text: palette.supportWarning[800] };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.sm,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[100],
  },
  purchase: { flex: 1, gap: space.xxs },
  pressed: { opacity: 0.72 },
});
