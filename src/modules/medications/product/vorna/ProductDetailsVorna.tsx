/*
 * Shows one product's details under a header with a back button: name, favourite button, discount
 * tag and purchase rules. The props go whole into `usePurchase`, and its result feeds both the tag
 * and `PurchaseInfoVorna`, so the two describe the same purchase. While the details load and the
 * product has no online rules yet, a placeholder takes the place of the purchase part. Presses on
 * the heart, the receipt choice and retry go back to the caller through callbacks, and new props
 * bring the outcome.
 */
import { useCallback } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ScreenHeader, useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { useFocusEffect } from '@/services/navigation';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { LoadingDetails } from '../LoadingDetails';
import type { ProductDetailsProps } from '../props';
import { discountTextOfDetails, isPreferred, spokenDetails } from '../texts';
import { usePurchase } from '../usePurchase';
import { FavouriteMark } from './FavouriteMark';
import { PurchaseInfoVorna } from './PurchaseInfoVorna';
import { Tag } from './Tag';

/** A product's details in the new interface: whether the card can buy it, and how the price is shared. */
export const ProductDetailsVorna = (props: ProductDetailsProps) => {
  const { product, loadingDetail, setWithReceipt, onBookmarkedPress, retry, close } = props;
  const { id, title, industry, subTitle, selected, apiRulesIsOnline } = product;
  // Takes the whole props, not just the product, and must run on every render because it is a
  // hook. The choice between placeholder and purchase part is therefore made later, in the markup.
  const purchase = usePurchase(props);
  // Read from the purchase, not from the product. The same text goes into the name's spoken label
  // and into the tag, because the block that holds the tag is `aria-hidden`.
  const discount = discountTextOfDetails(purchase.productLPM);
  const isOnList = isPreferred(product);
  const [name, focusName] = useAccessibilityFocus();
  // `useCallback` gives the effect a new function only when `focusName` changes. An inline
  // function would be new on each render and could move the screen reader's focus back to the name
  // while the user is reading further down.
  useFocusEffect(useCallback(() => focusName(), [focusName]));

  // `loadingDetail` alone doesn't bring up the placeholder: with `apiRulesIsOnline` already true,
  // the rules stay visible during a reload. Once loading ends without online rules,
  // `PurchaseInfoVorna` takes over and shows its message with the retry button.
  return (
    <View>
      <View style={styles.header}>
        <ScreenHeader
          title="Medicamento "
          titleAccessibilityLabel="Detalhes do medicamento"
          titleAccessibilityHint="Tela de Medicamento"
          onPressBack={close}
        />
      </View>
      <View style={styles.content}>
        <View style={styles.product}>
          <View style={styles.heading}>
            <VornaText
              ref={name}
              kind="title"
              accessibilityLabel={spokenDetails(product, discount)}
              numberOfLines={2}
              style={styles.name}
            >
              {allFirstLettersUpperCase(title)}
            </VornaText>
            {id && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={selected ? 'Remover dos favoritos' : 'adicionar aos favoritos'}
                onPress={() => onBookmarkedPress(id)}
                style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
              >
                <FavouriteMark isFavourite={selected} />
              </Pressable>
            )}
          </View>
          <View aria-hidden style={styles.rest}>
            <VornaText tone="quiet">
              {[allFirstLettersUpperCase(industry), subTitle].filter(Boolean).join(' • ')}
            </VornaText>
            {!purchase.isMassified && (
              <Tag
                variant={isOnList ? 'green' : 'gray'}
                label={isOnList ? `Lista Preferencial  • ${discount}` : discount}
              />
            )}
          </View>
        </View>
        {loadingDetail && !apiRulesIsOnline ? (
          <LoadingDetails />
        ) : (
          <PurchaseInfoVorna
            purchase={purchase}
            apiRulesIsOnline={apiRulesIsOnline}
            CID={product.CID}
            setWithReceipt={setWithReceipt}
            retry={retry}
          />
        )}
      </View>
    </View>
  );
};

const { palette, border, space } = theme.v2;

/**
 * The heart's pressable box is 48 by 48, but its negative margins shrink the room it takes: 48 - 2
 * × 10 = 28 in height, and 12 less at the right. Change size and margins together, or the heading
 * row grows.
 */
const styles = StyleSheet.create({
  // The sheet already has space at its upper edge.
  header: { marginTop: -space.sm },
  content: { gap: space.lg, padding: space.lg },
  product: {
    gap: space.xxs,
    padding: space.md,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral[50],
  },
  heading: { flexDirection: 'row', gap: space.xs },
  name: { flex: 1 },
  rest: { gap: space.sm },
  heart: {
    width: 48,
    height: 48,
    marginVertical: -10,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
});
