import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem } from '@/records/wallet';
import { balanceName } from '@/services/benefits';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';

const { palette, border, space, text } = theme.v2;

type Props = {
  balance: BalanceItem;
  showBalance: boolean;
  isLast: boolean;
  onPress: () => void;
};

/** One balance. The amount has a line to itself: it is large, and showing it moves nothing. */
export const BenefitBalanceItem = ({ balance: item, showBalance, isLast, onPress }: Props) => {
  const { model, amount, balance } = item;
  const name = balanceName(item);
  const figures = withoutCurrency(balance);
  const hasNothing = model === 'PHARMACY' && amount === 0 && balance === 0;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Benefício ${asSpoken(name)}, O saldo é R$ ${figures}`}
      accessibilityHint="Clique para ver o extrato do benefício"
      onPress={onPress}
      style={({ pressed }) => [styles.row, !isLast && styles.divider, pressed && styles.pressed]}
    >
      <BenefitIcon model={model} />
      <View style={styles.texts}>
        <VornaText kind="secondary" tone="quiet" numberOfLines={3}>
          {name}
        </VornaText>
        {!hasNothing && (
          <Money
            amount={balance}
            isHidden={!showBalance}
            accessibilityLabel={showBalance ? `O saldo é R$ ${figures}` : 'Saldo oculto'}
            accessibilityHint={showBalance ? undefined : HOW_TO_SHOW}
            style={styles.amount}
          />
        )}
      </View>
      <View
        accessibilityLabel="Ir para extrato"
        accessibilityHint="CLique para ir para o extrato do benefício"
      >
        <ChevronRight size={16} color={palette.neutral[600]} />
      </View>
    </Pressable>
  );
};

const HOW_TO_SHOW = 'Clique no ícone de olho no início da lista para mostrar o saldo';

/** "1.234,56", or "-12,50". */
const withoutCurrency = (value: number) => formatCurrency(value).replace(/^(-?)R\$\s*/, '$1');

/** Screen readers stumble over these two. */
const asSpoken = (name: string) =>
  name.replace('Home Office', 'Rom ófice').replace('Alim. + Refei.', 'Alimentação + Refeição');

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 72,
    paddingVertical: space.sm,
  },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  texts: { flex: 1 },
  amount: text.section,
  pressed: { opacity: 0.72 },
});
