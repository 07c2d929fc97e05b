/*
 * Fills the shared product row with the texts and marks of the old interface. The row handles
 * presses and speech, while this component supplies only what is seen.
 */
import { StyleSheet, View } from 'react-native';
import { GenericMark } from '@/components/icons';
import { TheText } from '@/components/TheText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { ProductRow } from '../ProductRow';
import type { ProductItemProps } from '../props';
import { discountText, isPreferred } from '../texts';
import { FavouriteHeart } from './marks';
import { PreferredMark } from './PreferredMark';

/** A product in a list of the old interface. */
export const ProductItem = (props: ProductItemProps) => {
  const { title, industry, subTitle, isGeneric, selected, product } = props.item;
  // Goes to the row, which speaks it, and to the mark, which shows it. Both get the same string,
  // so they cannot disagree.
  const discount = discountText(product.productLPM);
  // The row hides its children from screen readers and lets touches pass through them. The heart
  // here therefore only shows a state, and a press on it opens the product.
  return (
    <ProductRow
      {...props}
      discount={discount}
      mark={<PreferredMark isOnList={isPreferred(props.item)} discount={discount} />}
      style={styles.row}
      pressedColor={theme.palette.grey.soft}
    >
      <View style={styles.texts}>
        <View style={styles.heading}>
          <TheText
            variant="body1"
            weight="medium"
            color="textSecondary"
            numberOfLines={2}
            style={styles.title}
          >
            {allFirstLettersUpperCase(title)}
          </TheText>
          {isGeneric && <GenericMark />}
          <FavouriteHeart isFavourite={selected} />
        </View>
        {industry && (
          <TheText variant="body3" numberOfLines={2}>
            {allFirstLettersUpperCase(industry)}
          </TheText>
        )}
        <TheText variant="body2" numberOfLines={2}>
          {subTitle}
        </TheText>
      </View>
    </ProductRow>
  );
};

/**
 * The title takes the free width of its line, which keeps the generic mark and the heart at the
 * right edge.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 16, paddingHorizontal: 16 },
  texts: { gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
