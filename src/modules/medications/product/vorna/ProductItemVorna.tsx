import { Pressable, StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import type { ProductItemProps } from '../props';
import { discountTextOfRow, isPreferred, spokenPreference, spokenProduct } from '../texts';
import { FavouriteMark } from './FavouriteMark';

/** A product in a list of the new interface. */
export const ProductItemVorna = ({ item, setProduct, setVisibleInformation }: ProductItemProps) => {
  const { title, industry, subTitle, selected, product } = item;
  const isOnList = isPreferred(item);
  const discount = discountTextOfRow(product.productLPM);
  return (
    <View style={styles.row}>
      {/* It lies below the texts, so that the mark of the list can be pressed by itself. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spokenProduct(item)}
        accessibilityHint="Clique para ver os detalhes"
        onPress={() => setProduct?.(item)}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View style={styles.content}>
        <View aria-hidden style={styles.texts}>
          <VornaText kind="action" numberOfLines={2}>
            {allFirstLettersUpperCase(title)}
          </VornaText>
          <VornaText kind="secondary" tone="quiet">
            {[allFirstLettersUpperCase(industry), subTitle].filter(Boolean).join(' • ')}
          </VornaText>
        </View>
        <Pressable
          accessibilityRole={isOnList ? 'button' : 'text'}
          accessibilityLabel={spokenPreference(isOnList, discount)}
          disabled={!isOnList}
          onPress={() => setVisibleInformation?.(true)}
          hitSlop={8}
          style={[styles.mark, !isOnList && styles.untouchable]}
        >
          <StatusPill state={isOnList ? 'success' : 'neutral'}>
            {isOnList ? `Lista Preferencial  • ${discount}` : discount}
          </StatusPill>
        </Pressable>
      </View>
      <View aria-hidden style={styles.untouchable}>
        <FavouriteMark isFavourite={selected} />
      </View>
    </View>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.md,
    paddingVertical: space.md,
    paddingHorizontal: space.lg,
  },
  pressed: { backgroundColor: palette.neutral[50] },
  content: { flex: 1, gap: space.xs, pointerEvents: 'box-none' },
  texts: { gap: 2, pointerEvents: 'none' },
  mark: { alignSelf: 'flex-start' },
  untouchable: { pointerEvents: 'none' },
});
