import { Pressable, StyleSheet, View } from 'react-native';
import { GenericMark } from '@/components/icons';
import { TheText } from '@/components/TheText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import type { ProductItemProps } from '../props';
import { discountText, isPreferred, spokenPreference, spokenProduct } from '../texts';
import { FavouriteHeart } from './marks';
import { PreferredMark } from './PreferredMark';

/** A product in a list of the old interface. */
export const ProductItem = ({ item, setProduct, setVisibleInformation }: ProductItemProps) => {
  const { title, industry, subTitle, isGeneric, selected, product } = item;
  const isOnList = isPreferred(item);
  const discount = discountText(product.productLPM);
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
      <View aria-hidden style={styles.texts}>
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
      <Pressable
        accessibilityRole={explains ? 'button' : 'text'}
        accessibilityLabel={spokenPreference(isOnList, discount)}
        disabled={!explains}
        onPress={() => setVisibleInformation?.(true)}
        style={[styles.mark, !explains && styles.untouchable]}
      >
        <PreferredMark isOnList={isOnList} discount={discount} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 16, paddingHorizontal: 16 },
  pressed: { backgroundColor: theme.palette.grey.soft },
  texts: { gap: 2, pointerEvents: 'none' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  mark: { alignSelf: 'flex-start' },
  untouchable: { pointerEvents: 'none' },
});
