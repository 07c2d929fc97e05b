/*
 * Sums up one member's cycle: the amount spent, the saving and, through TotalBalanceItem, the rows
 * of the payment. It calculates nothing; the amounts come in as props and are only formatted.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import type { MemberExtract } from '@/services/statement';
import { theme } from '@/theme';
import { TotalBalanceItem } from './TotalBalanceItem';

interface TotalBalanceMemberProps {
  total: MemberExtract['total'];
  /** What the company has paid. */
  economy: number;
  /**
   * A closed cycle hides the sentence about the saving, which speaks of this month. In an open one
   * it shows from zero up: an economy of 0 still gives a sentence, -5 gives none.
   */
  isCycleClosed: boolean;
}

/** What a member has spent in the cycle, what that saved, and who paid. */
export const TotalBalanceMember = ({ total, economy, isCycleClosed }: TotalBalanceMemberProps) => (
  <View style={styles.total}>
    <TheText variant="h5" color="textPrimary">
      Total gasto no mês
    </TheText>
    <TheText variant="h3" color="black">
      {formatCurrency(total.total)}
    </TheText>
    {!isCycleClosed && economy >= 0 && (
      <TheText variant="body2" style={styles.economy}>
        {`Você economizou ${formatCurrency(economy)} este mês`}
      </TheText>
    )}
    <View style={styles.line} />
    <TotalBalanceItem total={total} />
  </View>
);

const styles = StyleSheet.create({
  total: { gap: 4, paddingTop: 8 },
  economy: { color: theme.v2.palette.supportSucess[600] },
  line: { height: 1, marginVertical: 8, backgroundColor: '#D9D9D9' },
});
