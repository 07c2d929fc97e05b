/*
 * Draws one product as a pressable row with name, maker, favourite mark and a discount tag.
 * `ProductRow` receives all the props of the item plus what is special to this interface, so this
 * component keeps no state and handles no press itself. The discount text is worked out once and
 * used both for the row and for the tag.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { ProductRow } from '../ProductRow';
import type { ProductItemProps } from '../props';
import { discountTextOfRow, isPreferred } from '../texts';
import { FavouriteMark } from './FavouriteMark';
import { Tag } from './Tag';

/** A product in a list of the new interface. */
export const ProductItemVorna = (props: ProductItemProps) => {
  const { title, industry, subTitle, selected, product } = props.item;
  // `product` is a record nested inside the item, and the discount comes from there. `isPreferred`
  // gets the whole item instead.
  const discount = discountTextOfRow(product.productLPM);
  // The spread comes first, so the discount, mark, style and pressed colour set here win over
  // props of the same name. In the second line of text, `filter(Boolean)` drops an empty part
  // together with its bullet: without a `subTitle`, only the industry is shown.
  return (
    <ProductRow
      {...props}
      discount={discount}
      mark={
        isPreferred(props.item) ? (
          <Tag variant="green" label={`Lista Preferencial  • ${discount}`} />
        ) : (
          <Tag variant="gray" label={discount} />
        )
      }
      style={styles.row}
      pressedColor={palette.neutral[50]}
    >
      <View style={styles.heading}>
        <View style={styles.texts}>
          <VornaText kind="action" numberOfLines={2}>
            {allFirstLettersUpperCase(title)}
          </VornaText>
          <VornaText kind="secondary" tone="quiet">
            {[allFirstLettersUpperCase(industry), subTitle].filter(Boolean).join(' • ')}
          </VornaText>
        </View>
        <FavouriteMark isFavourite={selected} />
      </View>
    </ProductRow>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  row: { gap: space.xs, paddingVertical: space.md, paddingHorizontal: space.lg },
  heading: { flexDirection: 'row', gap: space.md },
  texts: { flex: 1, gap: 2 },
});
