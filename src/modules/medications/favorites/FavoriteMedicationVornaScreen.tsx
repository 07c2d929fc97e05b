/*
 * Draws the same useFavorites state as the old screen, but puts the products first: once there is
 * a list, it stays visible during a refresh and after a failure. The page itself doesn't scroll,
 * since each view brings its own scrolling where it needs it.
 */
import { LoadingLottie } from '@/components/LoadingLottie';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { ScreenScroll } from '@/components/Screen';
import { NEEDS_CARD, SEARCH_FAILED } from '../failure';
import { ProductList } from '../product/vorna/ProductList';
import { ProductSheetVorna } from '../product/vorna/ProductSheetVorna';
import { NothingFound } from '../search/vorna/NothingFound';
import { NoFavorites } from './NoFavorites';
import { useFavorites } from './useFavorites';

/** The user's favourite medicines, in the new interface. */
export const FavoriteMedicationVornaScreen = () => {
  const { product, ...list } = useFavorites();
  return (
    <Page
      scrolls={false}
      header={{
        title: 'Medicamentos favoritos',
        titleAccessibilityHint: 'Tela do cartão Medicamentos favoritos',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
      }}
    >
      <FavoritesListVorna {...list} />
      <ProductSheetVorna {...product} />
    </Page>
  );
};

const FavoritesListVorna = ({
  products,
  isLoading,
  hasFailed,
  needsCard,
  refresh,
  open,
}: Omit<ReturnType<typeof useFavorites>, 'product'>) => {
  // An empty array counts as a list, too, and leads to NoFavorites. Only undefined, before any
  // products have come, goes on to the views below.
  if (products) {
    return (
      <ProductList
        data={products}
        isRefreshing={isLoading}
        onRefresh={refresh}
        setProduct={open}
        empty={<NoFavorites />}
      />
    );
  }
  // Offers no retry, because a load without a card number fails before anything is sent.
  if (hasFailed && needsCard) return <NothingFound text={NEEDS_CARD} />;
  if (hasFailed) {
    return (
      <ScreenScroll>
        <FailedBlock onRetry={refresh}>{SEARCH_FAILED}</FailedBlock>
      </ScreenScroll>
    );
  }
  // What remains is the first load, or a repeated one that still has no products to show.
  return <LoadingLottie animationType="medicationSearch" label="Carregando" useDots />;
};
