/*
 * Draws one balance as a card as wide as the window, with picture, title and amount. The model
 * chooses the picture through a small table.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { benefitLook } from '@/components/BenefitIcon';
import { TheText } from '@/components/TheText';
import { Divider } from '@/flows/statement';
import type { BalanceItem } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { theme } from '@/theme';

export type HeaderCard = Pick<BalanceItem, 'title' | 'model' | 'balanceId'> & {
  readonly balance?: number | null;
};

/** The card of a balance. */
export const ExtractHeaderItem = ({ item }: { item: HeaderCard }) => {
  // A model that is not in the table, such as 'CHRISTMAS', gets the 'FUEL' picture.
  const { Icon } = benefitLook(pictures[item.model] ?? 'FUEL');
  // One title is replaced by another wording, and the rest are shown as they come. A null balance
  // leaves the amount empty, but 0 is formatted.
  return (
    <View accessible style={styles.card}>
      {Icon && <Icon size={70} color={theme.palette.common.white} />}
      <TheText color="white" weight="bold" align="center">
        {item.title === 'Saldo Combustível' ? 'Saldo Mobilidade' : item.title}
      </TheText>
      <TheText color="white" align="center">
        Saldo disponível:
      </TheText>
      <TheText color="white" weight="bold" align="center" style={styles.balance}>
        {item.balance == null ? '' : ` ${formatCurrency(item.balance)}`}
      </TheText>
      <View style={styles.divider}>
        <Divider />
      </View>
    </View>
  );
};

const pictures: { readonly [model: string]: string | undefined } = {
  MEAL: 'MEAL',
  FOOD: 'FOOD',
  FOOD_MEAL: 'FOOD',
  FUEL: 'FUEL',
  HOME_OFFICE: 'HOME_OFFICE',
  AWARD: 'AWARD',
};

/**
 * The width is read once, when the module loads. ExtractHeaderSwipe reads its step the same way,
 * and the two must agree for each step to land on a card.
 */
const styles = StyleSheet.create({
  card: {
    width: Dimensions.get('window').width,
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  balance: { fontSize: 32 },
  divider: { width: '100%', marginTop: 8 },
});
