import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';
import { screenStyleConfig } from '../screenStyleConfig';
import { BalanceBar } from './BalanceBar';

type Props = {
  benefit: Pick<BalanceItem, 'title' | 'model' | 'balance' | 'amount'>;
  /** What the limit is called, and how that is spoken. */
  limit: string;
  spokenLimit?: string;
  /** Screen readers speak these amounts in place of the ones shown. */
  spokenAmounts?: Pick<BalanceItem, 'balance' | 'amount'>;
  /** Of the title and the limit. */
  textColor?: string;
};

/** A credit beside the main balance, with a limit of its own. */
export const CreditLine = ({
  benefit,
  limit,
  spokenLimit = limit,
  spokenAmounts = benefit,
  textColor,
}: Props) => {
  const { title, model, balance, amount } = benefit;
  const left = formatCurrency(spokenAmounts.balance);
  const spokenAmount = `${spokenLimit} ${formatCurrency(spokenAmounts.amount)}`;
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

const { space } = theme.v2;

const styles = StyleSheet.create({
  line: { gap: space.xs },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
  title: { flex: 1 },
  amount: { flexShrink: 0 },
});
