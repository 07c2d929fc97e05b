/*
 * Draws an active benefit as a green card with the product's name between two icons, and below it
 * the discount, if wanted. The card has no press action.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import type { ActiveBenefit } from '../data/benefits';
import { cardStyles } from './cardStyles';
import { DiscountLabel, discountText } from './DiscountLabel';
import { PositiveIcon } from './PositiveIcon';
import { ProductName } from './ProductName';
import { RemedyIcon } from './RemedyIcon';

interface CardBenefitsProps {
  data: ActiveBenefit;
  /** Shows the discount. */
  isBenefits?: boolean;
}

/**
 * The discount is shown by default. Passing `isBenefits={false}` leaves just the row with the
 * name.
 */
export const CardBenefits = ({ data, isBenefits = true }: CardBenefitsProps) => (
  <View style={[cardStyles.card, styles.active]}>
    <View style={cardStyles.row}>
      <RemedyIcon />
      <ProductName>{data.product_name}</ProductName>
      <PositiveIcon />
    </View>
    {isBenefits && (
      <DiscountLabel color="#33B971" label={discountText(data.saleBaseDiscountPercentage)} />
    )}
  </View>
);

/**
 * Comes after the shared card style, so it wins. The last two digits of the background are its
 * opacity: hexadecimal 33 is 51 of 255, or 20%.
 */
const styles = StyleSheet.create({
  active: {
    borderWidth: theme.v2.border.width.hairline,
    borderColor: '#54C488',
    backgroundColor: '#54C48833',
  },
});
