import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import type { ProductItemProps } from '../props';
import { discountTextOfRow, isPreferred, spokenPreference, spokenProduct } from '../texts';
import { FavouriteMark } from './FavouriteMark';
import { Tag } from './Tag';

/** A product in a list of the new interface. */
export const ProductItemVorna = ({ item, setProduct, setVisibleInformation }: ProductItemProps) => {
  const { title, industry, subTitle, selected, product } = item;
  const isOnList = isPreferred(item);
  const discount = discountTextOfRow(product.productLPM);
  // Whether a press on the mark explains the preferred list. If not, it opens the product like the row.
  const explains = isOnList && Boolean(setVisibleInformation);
  return (
    <View style={styles.row}>
      {/* This button is below the texts, so that the mark of the preferred list can be pressed, too. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spokenProduct(item)}
        accessibilityHint="Clique para ver os detalhes"
        onPress={() => setProduct?.(item)}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View aria-hidden style={styles.heading}>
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
      <Pressable
        accessibilityRole={explains ? 'button' : 'text'}
        accessibilityLabel={spokenPreference(isOnList, discount)}
        disabled={!explains}
        onPress={() => setVisibleInformation?.(true)}
        hitSlop={8}
        style={[styles.mark, !explains && styles.untouchable]}
      >
        <Tag
          variant={isOnList ? 'green' : 'gray'}
          label={isOnList ? `Lista Preferencial  • ${discount}` : discount}
        />
      </Pressable>
    </View>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  row: { gap: space.xs, paddingVertical: space.md, paddingHorizontal: space.lg },
  pressed: { backgroundColor: palette.neutral[50] },
  heading: { flexDirection: 'row', gap: space.md, pointerEvents: 'none' },
  texts: { flex: 1, gap: 2 },
  mark: { alignSelf: 'flex-start' },
  untouchable: { pointerEvents: 'none' },
});
