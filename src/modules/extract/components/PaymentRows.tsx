/*
 * Lists the three shares of a payment, one row each: payroll, cash and company. The total is left
 * out of the accepted type, so the caller has to show it.
 */
import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { PaymentShares } from '@/records/purchase';
import { theme } from '@/theme';

/** Who paid how much. */
export const PaymentRows = ({ payment }: { payment: Omit<PaymentShares, 'total'> }) => (
  <View style={styles.rows}>
    <Row label="Pago em folha:" amount={payment.paidInSheet} />
    <Row label="Pago à vista (no caixa):" amount={payment.cash} />
    <Row label="Pago pela empresa:" amount={payment.paidCompany} />
  </View>
);

/**
 * `accessible` joins the label and its amount into one element for screen readers. The label takes
 * all the free width, which pushes the amounts to the right edge.
 */
const Row = ({ label, amount }: { label: string; amount: number }) => (
  <View accessible style={styles.row}>
    <VornaText kind="secondary" tone="quiet" style={styles.label}>
      {label}
    </VornaText>
    <Money kind="secondary" amount={amount} />
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: theme.v2.space.xxs },
  row: { flexDirection: 'row', gap: theme.v2.space.md },
  label: { flex: 1 },
});
