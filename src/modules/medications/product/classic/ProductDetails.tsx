/*
 * Lays out an opened product: a button to leave, its texts and marks, and below them the rules for
 * buying it. The purchase is worked out once from the props and handed down, so the marks here and
 * the information below rely on the same result. While rules are loading for the first time, an
 * animation takes the place of that information.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { GenericMark } from '@/components/icons';
import { TheText } from '@/components/TheText';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { LoadingDetails } from '../LoadingDetails';
import type { ProductDetailsProps } from '../props';
import { discountText, isPreferred, spokenDetails } from '../texts';
import { usePurchase } from '../usePurchase';
import { FavouriteHeart } from './marks';
import { PreferredMark } from './PreferredMark';
import { PurchaseInfo } from './PurchaseInfo';

/** A product's details in the old interface: whether the card can buy it, and how the price is shared. */
export const ProductDetails = (props: ProductDetailsProps) => {
  const { product, loadingDetail, onBookmarkedPress, close } = props;
  // `apiRulesIsOnline` outweighs `loadingDetail`: rules that are already there stay visible during
  // another load, and the animation appears only when there are none. Without an `id` the heart is
  // left out, because its press has to name the product.
  const { id, title, industry, subTitle, isGeneric, selected, apiRulesIsOnline } = product;
  // Gets all props, since the result depends on more than the product. It is a hook, so it must
  // run on every render, before any condition.
  const purchase = usePurchase(props);
  // Used for both the visible mark and the spoken description.
  const discount = discountText(purchase.productLPM);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Voltar a busca de medicamento"
        onPress={close}
        style={({ pressed }) => [styles.leave, pressed && styles.pressed]}
      >
        <TheText variant="body1" weight="medium" color="primary" align="center">
          Sair
        </TheText>
      </Pressable>
      <View style={styles.product}>
        <View accessible accessibilityLabel={spokenDetails(product, discount)} style={styles.texts}>
          <TheText variant="h4">{allFirstLettersUpperCase(title)}</TheText>
          <TheText variant="body2" color="textSecondary">
            {allFirstLettersUpperCase(industry)}
          </TheText>
          <TheText variant="body2">{subTitle}</TheText>
          {!purchase.isMassified && (
            <PreferredMark isOnList={isPreferred(product)} discount={discount} />
          )}
        </View>
        <View style={styles.marks}>
          {isGeneric && <GenericMark />}
          {id && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={selected ? 'Remover dos favoritos' : 'adicionar aos favoritos'}
              hitSlop={12}
              onPress={() => onBookmarkedPress(id)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <FavouriteHeart isFavourite={selected} />
            </Pressable>
          )}
        </View>
      </View>
      <Hr />
      {loadingDetail && !apiRulesIsOnline ? (
        <LoadingDetails />
      ) : (
        <PurchaseInfo {...props} purchase={purchase} />
      )}
    </View>
  );
};

/**
 * The texts and the marks share the row 2 to 1, so a long title wraps within two thirds of the
 * width and leaves room for the icons.
 */
const styles = StyleSheet.create({
  leave: { width: '100%', padding: 12, backgroundColor: theme.palette.grey.soft },
  pressed: { opacity: 0.5 },
  product: { flexDirection: 'row', padding: 16 },
  texts: { flex: 2, gap: 4 },
  marks: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: 12,
  },
});
