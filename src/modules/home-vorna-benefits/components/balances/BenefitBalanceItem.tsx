/*
 * Draws one balance as a pressable row with icon, name and amount. The caller passes the state of
 * the eye, which switches between the figures and HiddenBalance. Name and figures are worked out
 * once and used for both the visible and the spoken texts.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { VornaText } from '@/components/VornaText';
import type { BalanceItem } from '@/records/wallet';
import { balanceName } from '@/services/benefits';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';
import { HiddenBalance } from './HiddenBalance';

const { palette, border, space } = theme.v2;

type Props = {
  balance: BalanceItem;
  showBalance: boolean;
  /**
   * Counted within one list, so pharmacy and wallet each end without a line.
   */
  isLast: boolean;
  /**
   * BenefitsBalanceList binds this to the balance of the row and chooses the screen to open.
   */
  onPress: () => void;
};

/** A row with the name and the amount of a balance. */
export const BenefitBalanceItem = ({ balance: item, showBalance, isLast, onPress }: Props) => {
  const { model, amount, balance } = item;
  const name = balanceName(item);
  // The pattern keeps a leading minus and drops "R$" with the space after it: "-R$ 12,50" becomes
  // "-12,50". The callers below can then put their own "R$" in front.
  const figures = withoutCurrency(balance);
  // Both values must be 0, and only for PHARMACY. With amount 100 and balance 0 the row still
  // shows its zero balance, as does a row of another model with two zeros.
  const hasNothing = model === 'PHARMACY' && amount === 0 && balance === 0;

  // One of three things stands beside the name: the figures, the dots, or nothing when hasNothing
  // is true. The no-break space keeps "R$" and the figures on one line.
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
        <VornaText numberOfLines={3} style={styles.name}>
          {name}
        </VornaText>
        {!hasNothing && showBalance && (
          <VornaText
            kind="strong"
            accessibilityLabel={`O saldo é R$ ${figures}`}
            style={styles.digits}
          >
            {`R$\u00a0${figures}`}
          </VornaText>
        )}
        {!hasNothing && !showBalance && (
          <View style={styles.hidden}>
            <VornaText kind="strong">R$</VornaText>
            <HiddenBalance />
          </View>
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

/** Writes an amount without "R$", such as "1.234,56" or "-12,50". */
const withoutCurrency = (value: number) => formatCurrency(value).replace(/^(-?)R\$\s*/, '$1');

/** Changes two names that screen readers say wrongly. */
const asSpoken = (name: string) =>
  name.replace('Home Office', 'Rom ófice').replace('Alim. + Refei.', 'Alimentação + Refeição');

/**
 * The automatic left margin holds the amount at the right edge, also after it has wrapped. Digits
 * of equal width keep the amounts of several rows aligned.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 72,
    paddingVertical: space.sm,
  },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  // If there is not enough room, the amount goes below the name.
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.xs,
  },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
  digits: { marginLeft: 'auto', fontVariant: ['tabular-nums'] },
  hidden: { flexDirection: 'row', alignItems: 'center', gap: space.xxs, marginLeft: 'auto' },
  pressed: { opacity: 0.72 },
});
