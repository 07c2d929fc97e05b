import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { type MemberExtract, usePaymentRows } from '@/services/statement';

/** Who paid how much, or, where the company has it so, price, discount and what was paid. */
export const TotalBalanceItem = ({ total }: { total: MemberExtract['total'] }) =>
  usePaymentRows(total).map(({ label, value }) => (
    <View key={label} style={styles.row}>
      <TheText variant="body2" weight="medium" style={styles.label}>
        {label}
      </TheText>
      <TheText variant="body2" weight="bold" color="black">
        {formatCurrency(value)}
      </TheText>
    </View>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 2 },
  label: { flex: 1 },
});
