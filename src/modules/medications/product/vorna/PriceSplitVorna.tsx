/*
 * Shows the split of the price as a title, a bar and two percentages, all taken from one result of
 * `priceSplit`.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { type Purchase, priceSplit } from '../purchaseRules';
import { SplitBar } from '../SplitBar';

/** Shows which part of the price the company or a discount covers, and which part the user pays. */
export const PriceSplitVorna = ({ purchase }: { purchase: Purchase }) => {
  const split = priceSplit(purchase);
  // There is no split if the card can't buy the product, a needed prescription is missing, or
  // neither a company share nor a product discount exists. The caller needn't check this first.
  if (!split) return null;
  const { title, covered, coveredBy, own } = split;
  // Each share is one accessible element, so its number and caption are read together. The numbers
  // are not rounded: 12.5 covered gives "12.5%" and "87.5%".
  return (
    <View style={styles.column}>
      <VornaText kind="section" accessibilityLabel={title}>
        {title}
      </VornaText>
      <SplitBar covered={covered} color={theme.v2.palette.primaryVorna.key} />
      <View style={styles.shares}>
        <View accessible style={styles.share}>
          <VornaText kind="balance" tone="quiet">{`${covered}%`}</VornaText>
          <VornaText kind="secondary" tone="quiet">
            {coveredBy}
          </VornaText>
        </View>
        <View accessible style={[styles.share, styles.own]}>
          <VornaText kind="balance">{`${own}%`}</VornaText>
          <VornaText kind="secondary" tone="quiet">
            pago por você
          </VornaText>
        </View>
      </View>
    </View>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  column: { gap: space.xs },
  shares: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
  share: { flexShrink: 1 },
  own: { alignItems: 'flex-end' },
});
