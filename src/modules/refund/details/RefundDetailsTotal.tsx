/*
 * Prints the two amounts of a refund as lines with a caption and a value. Zero is treated
 * differently in the two: a total of 0 leaves its value blank, while a refund of 0 is formatted
 * like other amounts.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';

interface RefundDetailsTotalProps {
  totalValue: number;
  refundValue: number;
}

/** The paid amount and the refunded amount. */
export const RefundDetailsTotal = ({ totalValue, refundValue }: RefundDetailsTotalProps) => (
  <View style={styles.lines}>
    <Line caption="Valor total de compra" amount={totalValue ? formatCurrency(totalValue) : ''} />
    <Line caption="Valor total do reembolso previsto" amount={formatCurrency(refundValue)} />
  </View>
);

/**
 * The caption takes the width that the amount leaves over, so a wide amount narrows the caption.
 */
const Line = ({ caption, amount }: { caption: string; amount: string }) => (
  <View style={styles.line}>
    <View style={styles.caption}>
      <TheText color="textSecondary">{caption}</TheText>
    </View>
    <View style={styles.amount}>
      <TheText weight="medium" align="right" color="textSecondary">
        {amount}
      </TheText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 8, paddingHorizontal: 24 },
  line: { flexDirection: 'row', gap: 8 },
  caption: { flex: 1 },
  // May get wider for long amounts.
  amount: { minWidth: '33%' },
});
