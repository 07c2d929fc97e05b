/*
 * Turns the amounts of a statement into rows with a label on the left and a formatted amount on
 * the right. `usePaymentRows` decides which rows there are; the code here fills in 0 for amounts
 * that were left out, and draws what comes back.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { usePaymentRows } from '@/services/statement';
import { theme } from '@/theme';

export interface TotalBalanceItemProps {
  paidInSheet?: number;
  cash?: number;
  paidCompany?: number;
  massifiedPMC?: number;
  massifiedDiscount?: number;
  massifiedProductValue?: number;
  /**
   * Sets the text size of labels and amounts alike.
   */
  textVariant?: 'body1' | 'body2';
}

/** Says who paid how much. For some companies it shows price, discount and paid amount instead. */
export const TotalBalanceItem = ({
  paidInSheet = 0,
  cash = 0,
  paidCompany = 0,
  massifiedPMC = 0,
  massifiedDiscount = 0,
  massifiedProductValue = 0,
  textVariant = 'body2',
}: TotalBalanceItemProps) =>
  usePaymentRows({
    paidInSheet,
    cash,
    paidCompany,
    massifiedPMC,
    massifiedDiscount,
    massifiedProductValue,
  }).map((row) => <RenderBalanceRow key={row.label} {...row} textVariant={textVariant} />);

/**
 * One row from `usePaymentRows`. The label is also the React key, so the labels within one list
 * have to differ.
 */
interface RenderBalanceRowProps {
  label?: string;
  value?: number;
  textVariant?: TotalBalanceItemProps['textVariant'];
}

/**
 * Both texts take half of the width, so the amounts of all rows end at the same right edge. A row
 * without a value shows a formatted 0, not a gap.
 */
const RenderBalanceRow = ({
  label = '',
  value = 0,
  textVariant = 'body2',
}: RenderBalanceRowProps) => (
  <View style={styles.row}>
    <TheText variant={textVariant} weight="medium" style={[styles.half, styles.label]}>
      {label}
    </TheText>
    <TheText variant={textVariant} weight="bold" color="black" align="right" style={styles.half}>
      {formatCurrency(value)}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 2 },
  half: { width: '50%' },
  label: { color: theme.v2.palette.neutral[600] },
});
