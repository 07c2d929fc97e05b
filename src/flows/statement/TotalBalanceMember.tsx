/*
 * Shows the total of the month, a sentence about the saving and, below a line, the split of the
 * payments. The total, the saving and the state of the cycle are used here; the other props go on
 * untouched to `TotalBalanceItem`, which has the defaults for them.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';
import { TotalBalanceItem, type TotalBalanceItemProps } from './TotalBalanceItem';

/**
 * Without `textVariant`, the rows keep the 'body2' of `TotalBalanceItem`.
 */
interface TotalBalanceMemberProps extends Omit<TotalBalanceItemProps, 'textVariant'> {
  total?: number;
  /** The amount that the company has paid. */
  economy?: number;
  /**
   * Hides the sentence about the saving whatever its amount. In an open cycle a saving of 0 is
   * still shown, and a negative one is not.
   */
  isCycleClosed?: boolean;
}

/** The amounts of a cycle: spent, saved, and who paid which part. */
export const TotalBalanceMember = ({
  total = 0,
  economy = 0,
  isCycleClosed = false,
  ...shares
}: TotalBalanceMemberProps) => (
  <View style={styles.total}>
    <TheText variant="h5" color="darkgrey" style={styles.bold}>
      Total gasto no mês
    </TheText>
    <TheText variant="h3" color="black" style={styles.bold}>
      {formatCurrency(total)}
    </TheText>
    {!isCycleClosed && economy >= 0 && (
      <TheText variant="body2" style={styles.economy}>
        {`Você economizou ${formatCurrency(economy)} este mês`}
      </TheText>
    )}
    <View style={styles.line} />
    <TotalBalanceItem {...shares} />
  </View>
);

const { typography, v2 } = theme;

const styles = StyleSheet.create({
  total: { gap: 4, paddingTop: 8 },
  // Headings are medium by default.
  bold: { fontFamily: typography.fontFamilyBold, fontWeight: '700' },
  economy: { color: v2.palette.supportSucess[600] },
  line: { width: '92%', height: 1, marginVertical: 8, backgroundColor: '#D9D9D9' },
});
