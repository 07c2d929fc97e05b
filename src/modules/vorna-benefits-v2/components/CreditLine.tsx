/*
 * Shows one credit as a row with title and balance, a bar, and a caption with the limit. Visible
 * and spoken amounts take separate paths: the first come from `benefit`, the second from
 * `spokenAmounts`, which falls back to the same benefit. The bar follows the visible amounts.
 */
import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';
import { screenStyleConfig } from '../screenStyleConfig';
import { BalanceBar } from './BalanceBar';

type Props = {
  /**
   * With an `amount` of zero or less the bar disappears, but the caption with the limit stays.
   */
  benefit: Pick<BalanceItem, 'title' | 'model' | 'balance' | 'amount'>;
  /** The text before the limit (`limit`), and what screen readers say for it. */
  limit: string;
  /**
   * Defaults to `limit`. The spoken amount is added after it, so it should not contain one.
   */
  spokenLimit?: string;
  /** Screen readers say these amounts in place of the visible ones. */
  spokenAmounts?: Pick<BalanceItem, 'balance' | 'amount'>;
  /** The colour of the title and the limit. */
  textColor?: string;
};

/** An additional credit with its own limit. */
export const CreditLine = ({
  benefit,
  limit,
  spokenLimit = limit,
  spokenAmounts = benefit,
  textColor,
}: Props) => {
  // The visible title has "Adicional - lista" replaced by "Saldo", so "Adicional - lista A" is
  // shown as "Saldo A". Other titles stay unchanged, and screen readers get the full title after
  // "Saldo".
  const { title, model, balance, amount } = benefit;
  const left = formatCurrency(spokenAmounts.balance);
  const spokenAmount = `${spokenLimit} ${formatCurrency(spokenAmounts.amount)}`;
  // Without `textColor` this is falsy, which a style list ignores, so the texts keep their own
  // colours.
  const color = textColor && { color: textColor };
  return (
    <View style={styles.line}>
      <View style={styles.row}>
        <VornaText
          kind="secondary"
          accessibilityLabel={`Saldo ${title}`}
          accessibilityHint={`Saldo ${title}`}
          style={[styles.title, color]}
        >
          {title.replace('Adicional - lista', 'Saldo')}
        </VornaText>
        <Money
          amount={balance}
          accessibilityLabel={`Saldo disponível do benefício é: ${left}`}
          accessibilityHint={`Saldo disponível do benefício é :${left}`}
          style={[styles.amount, { color: screenStyleConfig[model].availableTextColor }]}
        />
      </View>
      <BalanceBar benefit={benefit} />
      <VornaText
        kind="caption"
        tone="quiet"
        accessibilityLabel={spokenAmount}
        accessibilityHint={spokenAmount}
        style={color}
      >
        {`${limit}: ${formatCurrency(amount)}`}
      </VornaText>
    </View>
  );
};

/**
 * Must stand before the styles, which read it as soon as the module loads.
 */
const { space } = theme.v2;

const styles = StyleSheet.create({
  line: { gap: space.xs },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
  title: { flex: 1 },
  amount: { flexShrink: 0 },
});
