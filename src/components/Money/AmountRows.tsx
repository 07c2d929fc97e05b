/*
 * Puts each label beside its amount in a row that is one element for screen readers, so that the
 * two are heard together. The label takes the free width, which moves the amounts to the right
 * edge.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { Money } from './Money';

interface AmountRowsProps {
  /**
   * The labels are the keys of the rows, so they must differ within a list.
   */
  rows: readonly { readonly label: string; readonly value: number }[];
}

/** The parts of an amount, each on its own line. */
export const AmountRows = ({ rows }: AmountRowsProps) => (
  <View style={styles.rows}>
    {rows.map(({ label, value }) => (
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
