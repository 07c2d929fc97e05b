/*
 * Draws what useFavorites holds. The hook's result is split in two: product drives the sheet with
 * the details, and the rest drives the list. A tap on an item calls open, which makes the hook
 * find that product and hand it to the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { NotFoundFavoriteProducts } from '@/components/illustrations';
import { LoadFailure } from '@/components/LoadFailure';
import { LoadingLottie } from '@/components/LoadingLottie';
import { PageTitle } from '@/components/PageTitle';
import { RNCard } from '@/components/RNCard';
import { SafeArea } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { SEARCH_FAILED } from '../failure';
import { NeedsCard } from '../product/classic/NeedsCard';
import { ProductItem } from '../product/classic/ProductItem';
import { ProductList } from '../product/classic/ProductList';
import { ProductSheet } from '../product/classic/ProductSheet';
import { useFavorites } from './useFavorites';

/** The user's favourite medicines, in the old interface. Refunds also use this screen to choose a product. */
export const FavoriteMedication = () => {
  // The sheet stays outside the list's part, so it remains mounted while that part changes between
  // loading, failure and products.
  const { product, ...list } = useFavorites();
  return (
    <View style={styles.screen}>
      <SafeArea>
        <View style={styles.title}>
          <PageTitle back label="Medicamentos favoritos" />
        </View>
        <View style={styles.content}>
          <FavoritesList {...list} />
        </View>
        <ProductSheet {...product} />
      </SafeArea>
    </View>
  );
};

/**
 * Picks one of four views, and the order of the checks matters. Its props are the hook's result
 * without product, so a new field of the hook arrives here without a change to the types.
 */
const FavoritesList = ({
  products,
  isLoading,
  hasFailed,
  needsCard,
  refresh,
  open,
}: Omit<ReturnType<typeof useFavorites>, 'product'>) => {
  // Comes first, so a refresh replaces even a list that is already shown with the animation.
  if (isLoading)
    return <LoadingLottie animationType="medicationSearch" label="Carregando" useDots />;
  // Must come before the general failure: without a card number each load fails at once, so a
  // retry button would do nothing.
  if (hasFailed && needsCard) return <NeedsCard />;
  // A failure hides nothing that was loaded before. If there are products from an earlier or a
  // partial answer, the list below is still drawn.
  if (hasFailed && !products) return <LoadFailure text={SEARCH_FAILED} onRetry={refresh} />;
  return (
    <ProductList
      data={products ?? []}
      onRefresh={refresh}
      renderProduct={(item) => (
        <RNCard raised={1} style={styles.card}>
          <ProductItem item={item} setProduct={open} />
        </RNCard>
      )}
      empty={<EmptyState />}
    />
  );
};

/**
 * Reached only through the list, that is, after loading has ended and there is no failure view to
 * show.
 */
const EmptyState = () => (
  <View style={styles.empty}>
    <NotFoundFavoriteProducts />
    <TheText variant="body1" color="textSecondary" align="center">
      {'Você ainda não guardou \n nada nos favoritos'}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.common.white },
  title: { paddingHorizontal: 16 },
  content: { flex: 1 },
  card: {
    width: 'auto',
    marginVertical: 8,
    marginHorizontal: 16,
    borderRadius: 8,
    backgroundColor: theme.palette.common.white,
  },
  empty: { alignItems: 'center', gap: 24, padding: 32 },
});
