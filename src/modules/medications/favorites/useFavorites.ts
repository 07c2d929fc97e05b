/*
 * Keeps three things in step: the loaded favourites, the product whose details are open, and the
 * hearts that change here or on other screens. useFavoritesList loads and retries, useRemoval
 * sends a tap on a heart to the service, and useFavorites joins them for both interfaces. A
 * removal doesn't touch the list directly: its result goes to tellHeart, and the list changes when
 * useChangedHearts reports a heart.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useBackKey } from '@/components/Header';
import type { ParsedProduct } from '@/records/product';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNewestRequest, useSendQuery } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import {
  handleBottomSheetInteraction,
  handleCreateBookmark,
  handleGetProductsFavorite,
  onCreateBookmarkPress,
  onGetProductsFavorite,
  onTouchableOpacityPress,
} from '../events';
import { isOffline, SEARCH_FAILED, tellOffline } from '../failure';
import { MUTATION_SET_BOOKMARK, QUERY_FIND_BENEFICIARY_BOOKMARKS } from '../product/documents';
import { tellHeart, useChangedHearts, useHeart } from '../product/favourites';
import { formatFavoriteProductsParsed } from '../product/parse';

const screen = 'FavoriteMedication';

/** Loads the favourites with the card's rules for them, and holds the product whose details are open. */
export function useFavorites() {
  const { goBack } = useNavigation();
  const { products, drop, reload, refresh, ...list } = useFavoritesList();
  // Holds the id and not the product, so that the open details show the newest data after each
  // load.
  const [tapped, setTapped] = useState<ParsedProduct['id']>();
  const [withReceipt, setWithReceipt] = useState(true);
  // Becomes undefined when the product leaves the list, even if its id is still held.
  const opened = products?.find(({ id }) => id === tapped);
  const closeBottomSheet = () => setTapped(undefined);

  const onBookmarkedPress = useRemoval();
  useChangedHearts(({ id, isFavourite }) => {
    // Before the first answer products is undefined, which counts as missing and loads again.
    if (isFavourite) {
      // The search below has added it after this list was asked for.
      if (!products?.some((one) => one.id === id)) reload();
      return;
    }
    drop(id);
    // Closes the details only if they still show this product.
    setTapped((last) => (last === id ? undefined : last));
  });

  // For a close by the user, which is logged. closeBottomSheet does the same without an event.
  const close = () => {
    handleBottomSheetInteraction({
      screen,
      trigger: 'click',
      action: 'close_bottomsheet',
      message: 'Fechando BottomSheet de visualizar detalhes',
    });
    closeBottomSheet();
  };

  // The phone's own back key is logged before the screen is left.
  useBackKey(() => {
    onTouchableOpacityPress({
      component: screen,
      action: 'click',
      message: 'Usuário clicou em voltar no botão nativo do dispositivo.',
    });
    goBack();
  });

  return {
    /** Undefined until the first answer. */
    products,
    ...list,
    refresh,
    open({ id }: ParsedProduct) {
      handleBottomSheetInteraction({
        screen,
        trigger: 'click',
        action: 'open_bottomsheet',
        message: 'Abrindo BottomSheet de visualizar detalhes',
      });
      setTapped(id);
    },
    product: {
      opened,
      withReceipt,
      setWithReceipt,
      loadingDetail: list.isLoading,
      onBookmarkedPress,
      retry: refresh,
      close,
      closeBottomSheet,
      dismiss: close,
    },
  };
}

/** After this many failures the app no longer tries again by itself. Being offline does not count. */
const MOST_FAILURES = 3;

/**
 * Owns the list and the outcome of its last load. They are separate, so a failed load can leave
 * earlier products in place.
 */
function useFavoritesList() {
  const [{ beneficiary }] = useBeneficiaryService();
  const run = useSendQuery(QUERY_FIND_BENEFICIARY_BOOKMARKS);
  const ask = useNewestRequest(run, JSON.stringify);
  const status = useStatus();
  const [products, setProducts] = useState<readonly ParsedProduct[]>();
  // Starts as running, so the first render already shows loading, before the effect has sent
  // anything.
  const [outcome, setOutcome] = useState<'running' | 'listed' | 'failed'>('running');
  // A ref, because a new count must be readable at once by the retry and needs no render. It isn't
  // set back after a success.
  const failures = useRef(0);
  const { id } = beneficiary;
  const cardNumber = beneficiary.activeCard?.number;

  async function load(event: object) {
    // Ends without a request, a message or a counted failure. The screens tell the missing card by
    // needsCard.
    if (!id || !cardNumber) return setOutcome('failed');
    const variables = { cardNumber, beneficiary: { id } };
    setOutcome('running');
    onGetProductsFavorite({ screen, variables: JSON.stringify(variables), ...event });
    const answer = await ask(variables);
    // Without an answer the outcome stays untouched, so a load that has been overtaken can't end
    // the loading of a newer one.
    if (!answer) return;
    const { data, error, isStored } = answer;

    if (data && !error) {
      const found = formatFavoriteProductsParsed(data);
      handleGetProductsFavorite({
        screen,
        trigger: 'graphql_success',
        message: 'Busca realizada com sucesso.',
        medications: `Quantidade de produtos retornado: ${found.length}`,
      });
      setProducts(found);
      return setOutcome('listed');
    }

    // Returns before the count, so being offline neither uses up an attempt nor starts a retry.
    if (isOffline(error)) {
      setOutcome('failed');
      return tellOffline(status);
    }
    failures.current += 1;
    // Failures 1 and 2 load again at once, and the third stops. A first load is thus sent three
    // times at most before the failure shows.
    if (failures.current < MOST_FAILURES) return load(opened);
    setOutcome('failed');
    // An answer can have both errors and products.
    if (data?.Products_beneficiaryBookmarks && !isStored) {
      // These products are shown without an error message, though hasFailed stays true. A stored
      // answer is passed over, and the message appears instead.
      return setProducts(formatFavoriteProductsParsed(data));
    }
    status.addError({ message: SEARCH_FAILED });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another person or card needs a new load
  useEffect(() => {
    // Also runs on mount. When the card's number arrives later, this starts the load that had
    // failed without it.
    void load(opened);
  }, [id, cardNumber]);

  return {
    products,
    isLoading: outcome === 'running',
    hasFailed: outcome === 'failed',
    /** Whether the person still waits for the first card, without which the list can't be loaded. */
    needsCard: !cardNumber,
    // Leaves shown errors alone, unlike refresh, which clears them first because the user asks for
    // a new attempt.
    reload: () => void load(opened),
    refresh() {
      status.removeErrors();
      void load(refreshed);
    },
    // Works on the latest list instead of the one from this render, so several removals in a row
    // don't undo each other.
    drop: (dropped: ParsedProduct['id']) =>
      setProducts((last) => last?.filter((one) => one.id !== dropped)),
  };
}

/**
 * Parameters for the log, also used for automatic retries. Inside useFavorites the same name means
 * the open product.
 */
const opened = { trigger: 'page_load' };

const refreshed = {
  trigger: 'onRefresh',
  message:
    'Essa ação é disparada quando o usuário arrasta a lista para baixo. E a pagina é recarregada.',
};

/** Removes a product from the favourites. If it was none any more, the service adds it again and says so. */
function useRemoval() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { addApiError } = useStatus();

  return useHeart(async (productId) => {
    const variables = { productId, beneficiary: { id: beneficiary.id } };
    onCreateBookmarkPress({
      screen,
      trigger: 'graphql',
      message: 'Usuário clicou em favoritar.',
      variables: JSON.stringify(variables),
    });
    try {
      const { data } = await client.mutate({ mutation: MUTATION_SET_BOOKMARK, variables });
      handleCreateBookmark({
        screen,
        trigger: 'graphql_success',
        message: 'Ação de favoritar executada com sucesso.',
      });
      // A missing answer falls back to the tapped id and to not favourite, as only a true
      // isBookmarked counts as one.
      const { product, isBookmarked } = data?.Products_toggleBookmark ?? {};
      tellHeart({ id: product?.id ?? productId, isFavourite: isBookmarked === true });
    } catch (error) {
      handleCreateBookmark({
        screen,
        trigger: 'graphql_error',
        error,
        message: 'Usuário tentou favoritar e algo deu errado.',
      });
      // tellHeart isn't called on this path, so the product stays in the list and the user can try
      // again.
      addApiError({ message: 'Algo deu errado. Tente novamente mais tarde!' });
    }
  });
}
