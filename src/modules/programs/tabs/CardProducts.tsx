/*
 * Draws a product as a card that can be pressed as a whole, with its name and an arrow above a
 * label for the discount.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { View } from 'react-native';
import { Surface } from '@/components/Surface';
import { theme } from '@/theme';
import type { EligibleProduct } from '../documents';
import { cardStyles } from './cardStyles';
import { DiscountLabel, discountText } from './DiscountLabel';
import { ProductName } from './ProductName';
import { RemedyIcon } from './RemedyIcon';

interface CardProductsProps {
  data: EligibleProduct;
  onPress: () => void;
}

/** A product that the person can register for. */
export const CardProducts = ({ data, onPress }: CardProductsProps) => {
  // Exactly 0 gets a wide label that points to the programme's rules instead of a discount. Other
  // values, also a missing one, go to `discountText`.
  const percentage = data.saleBaseDiscountPercentage;
  return (
    <Surface outlined onPress={onPress} style={cardStyles.card}>
      <View style={cardStyles.row}>
        <RemedyIcon />
        <ProductName>{data.product?.name}</ProductName>
        <ChevronRight size={16} color={neutral[600]} />
      </View>
      <DiscountLabel
        color={secondaryOrange[500]}
        label={percentage === 0 ? 'Confira o regulamento do programa' : discountText(percentage)}
        isWide={percentage === 0}
      />
    </Surface>
  );
};

/**
 * Read by the component when it renders, so it can stand below it.
 */
const { neutral, secondaryOrange } = theme.v2.palette;
