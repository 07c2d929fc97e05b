/*
 * Draws one entry of the wallet's statement as a row that can be pressed: icon, date, name and
 * amount. Several fields of an entry may be missing, so each part of the row has its own order of
 * fallbacks.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { BenefitIcon } from '@/components/BenefitIcon';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { AccountStatement, BalanceItem, ExtractModel } from '@/records/wallet';
import { incentiveStatus } from '@/services/benefits';
import { readDate } from '@/services/dates';
import { theme } from '@/theme';

const { border, palette, space } = theme.v2;

type Props = {
  item: AccountStatement;
  /** The balance to which the entry belongs, if it is known. */
  balance?: BalanceItem;
  isLastItem?: boolean;
  onPress: () => void;
};

/**
 * The icon follows the entry's own number first, then the model of its balance, then the default.
 * A benefitType of '3' gives FUEL, while null becomes 0, which is not in the table, and leaves the
 * choice to the balance. The name uses || so that an empty merchantName also gives way to the
 * description.
 */
export const BenefitTransactionItem = ({ item, balance, isLastItem = false, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityHint="clique duas vezes para acessar o extrato"
    onPress={onPress}
    style={({ pressed }) => [styles.row, !isLastItem && styles.divider, pressed && styles.pressed]}
  >
    <BenefitIcon
      size="small"
      model={models[Number(item.benefitType)] ?? balance?.model ?? 'DEFAULT'}
    />
    <View style={styles.texts}>
      <VornaText kind="secondary" tone="quiet">
        {readDate(item.transactionDate ?? item.incentiveDate)?.format('DD/MM')}
      </VornaText>
      <VornaText numberOfLines={1}>{item.merchantName || item.description}</VornaText>
    </View>
    <Amount {...item} />
    <ChevronRight size={16} color={palette.neutral[600]} />
  </Pressable>
);

/** The amount of an entry. A request for the health incentive has none until it is decided. */
const Amount = ({
  transactionValue,
  incentiveValue,
  incentiveStatus: status,
}: AccountStatement) => {
  // Comes before the amount, so a request in analysis shows this text even if it already carries a
  // value.
  if (incentiveStatus(status)?.isInAnalysis) return <VornaText kind="strong">Em análise</VornaText>;
  const amount = transactionValue ?? incentiveValue;
  // Compares with null so that an amount of 0 is still shown. Without an amount the result is
  // false, which React draws as nothing.
  return amount != null && <Money amount={amount} />;
};

/** The kinds of benefit by their numbers in the wallet's statement. Some have no number. */
const models: { readonly [code: number]: ExtractModel | undefined } = {
  3: 'FUEL',
  4: 'AWARD',
  5: 'HOME_OFFICE',
  6: 'FOOD_MEAL',
  7: 'INCENTIVE',
  8: 'CORPORATIVE',
  9: 'CHRISTMAS',
  10: 'EDUCATION',
  11: 'FREE_BALANCE',
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.md },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  texts: { flex: 1 },
  pressed: { opacity: 0.72 },
});
