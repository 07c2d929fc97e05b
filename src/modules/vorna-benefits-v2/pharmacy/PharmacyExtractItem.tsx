import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { PurchaseEntry } from '@/records/purchase';
import { logEvent } from '@/services/analytics';
import { type DocumentCaption, usePurchaseRow } from '@/services/statement';
import { theme } from '@/theme';

const { border, palette, space } = theme.v2;

/** One purchase with the state of its papers; opens its detail. */
export const PharmacyExtractItem = ({ purchase }: { purchase: PurchaseEntry }) => {
  const { row, open } = usePurchaseRow(purchase, (detail) =>
    logEvent('click_detalhe_compra', { id_compra: detail.purchase.purchaseCode }),
  );
  if (!row) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={row.accessibilityLabel}
      accessibilityHint={row.accessibilityHint}
      onPress={open}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.line}>
        <View style={styles.texts}>
          <VornaText>{row.place}</VornaText>
          <VornaText kind="secondary" tone="quiet">
            {row.date}
          </VornaText>
        </View>
        <VornaText kind="strong">{row.price}</VornaText>
        <ChevronRight size={16} color={palette.neutral[600]} />
      </View>
      {(row.prescription || row.invoice) && (
        <View style={styles.papers}>
          <Caption caption={row.prescription} />
          <Caption caption={row.invoice} />
        </View>
      )}
    </Pressable>
  );
};

const Caption = ({ caption }: { caption: DocumentCaption | undefined }) =>
  caption ? <StatusPill state={looks[caption.state]}>{caption.text}</StatusPill> : null;

const looks = { sent: 'success', pending: 'warning', expired: 'danger' } as const;

const styles = StyleSheet.create({
  row: {
    gap: space.xs,
    paddingVertical: space.sm,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[100],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  texts: { flex: 1 },
  papers: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xxs },
  pressed: { opacity: 0.72 },
});
