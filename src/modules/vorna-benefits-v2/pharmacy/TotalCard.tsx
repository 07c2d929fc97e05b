/*
 * Draws a card from its props alone: the total, a sentence about the savings, and below a line the
 * split of the payments. Closing the cycle changes two things, the background and whether the
 * savings are mentioned.
 */
import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import { formatCurrency } from '@/services/brazil';
import type { MemberExtract } from '@/services/statement';
import { theme } from '@/theme';
import { PaymentSplit } from './PaymentSplit';

const { border, palette, space } = theme.v2;

/**
 * The savings must be passed for a closed cycle too, although they are not shown then.
 */
type Props = { total: MemberExtract['total']; savings: number; isCycleClosed: boolean };

/** What the family has spent in the cycle, and what that saved while it runs. */
export const TotalCard = ({ total, savings, isCycleClosed }: Props) => (
  <View style={[styles.card, isCycleClosed && styles.closed]}>
    <View accessible>
      <VornaText kind="secondary" tone="quiet">
        Total gasto no mês
      </VornaText>
      <Money kind="title" amount={total.total} />
    </View>
    {!isCycleClosed && (
      <VornaText kind="secondary" tone="success">
        {`Você economizou ${formatCurrency(savings)} este mês`}
      </VornaText>
    )}
    <View style={styles.line} />
    <PaymentSplit total={total} />
  </View>
);

/**
 * The closed style comes after the card style in the array, so its background replaces the card's
 * and the rest stays.
 */
const styles = StyleSheet.create({
  card: {
    padding: space.md,
    gap: space.xs,
    borderRadius: border.radius.md,
    backgroundColor: palette.primaryBrand[0],
  },
  closed: { backgroundColor: palette.neutral[150] },
  line: { height: border.width.hairline, backgroundColor: palette.neutral[200] },
});
