import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import { type MemberExtract, usePaymentRows } from '@/services/statement';
import { theme } from '@/theme';

/** Who paid how much or, where the company has it so, what the price list says. */
export const PaymentSplit = ({ total }: { total: MemberExtract['total'] }) => (
  <View style={styles.rows}>
    {usePaymentRows(total).map(({ label, value }) => (
      <View key={label} accessible style={styles.row}>
        <VornaText kind="secondary" tone="quiet" style={styles.label}>
          {label}
        </VornaText>
        <Money kind="secondary" amount={value} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: theme.v2.space.xxs },
  row: { flexDirection: 'row', gap: theme.v2.space.md },
  label: { flex: 1 },
});
