/*
 * Keeps the product whose details are open and builds it at each render from two sources: the
 * present search results and a map of rules loaded for each product. Opening logs the tap, starts
 * loading the rules and sets the product, so the details can show before the rules arrive. A tap
 * on the heart changes the list through `change` first and sends the mutation afterwards. The
 * service's answer goes out through `tellHeart`, and changes reported to `useChangedHearts` are
 * written to the same list.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { ParsedProduct, ProductRules } from '@/records/product';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNewestRequest, useSendQuery } from '@/services/graphql';
import { useStatus } from '@/services/status';
import {
  handleBottomSheetInteraction,
  handleCreateBookmark,
  onCreateBookmarkFailed,
  onCreateBookmarkPress,
  onGetProductsFailed,
} from '../events';
import { isOffline, tellOffline } from '../failure';
import { MUTATION_SET_BOOKMARK, QUERY_FIND_PRODUCT_WITH_RULES } from '../product/documents';
import { tellHeart, useChangedHearts, useHeart } from '../product/favourites';
import { formatProductsParsed, rulesOf } from '../product/parse';

/**
 * Takes a function of the last product instead of a finished one, so that two changes in a row
 * build on each other.
 */
type Change = (id: ParsedProduct['id'], changes: (last: ParsedProduct) => ParsedProduct) => void;

/** Holds the product that was tapped in the search's list, with the card's rules for it and its heart. */
export function useOpenedProduct(products: readonly ParsedProduct[] | undefined, change: Change) {
  // A copy from the moment of the tap. It is used when the present results no longer contain the
  // product, for example after another search.
  const [tapped, setTapped] = useState<ParsedProduct>();
  const [withReceipt, setWithReceipt] = useState(true);
  const { rules, loadingId, canAsk, loadRules } = useRules();
  const onBookmarkedPress = useBookmark(change);
  // The list has the newest state of the heart. The rules come from `rules`, because a new list lacks them.
  const listed = tapped && (products?.find(({ id }) => id === tapped.id) ?? tapped);
  // The order matters: loaded rules replace fields of the same name in the listed product. Before
  // they are loaded, `get` gives undefined, and spreading that adds nothing.
  const opened = listed && { ...listed, ...rules.get(listed.id) };
  const close = () => setTapped(undefined);

  // `loadingDetail` compares ids because a load may belong to a product that is no longer open. It
  // also needs an opened product, since two undefined ids would be equal. `retry` is undefined if
  // the product has no code or there is no active card, as asking again could not work then.
  return {
    opened,
    withReceipt,
    setWithReceipt,
    loadingDetail: Boolean(opened) && loadingId === opened?.id,
    onBookmarkedPress,
    retry: opened && canAsk(opened) ? () => void loadRules(opened) : undefined,
    open(product: ParsedProduct) {
      handleBottomSheetInteraction({
        screen: 'Search',
        trigger: 'click',
        action: 'open_bottomsheet',
        product: product.product.name,
        product_id: String(product.id),
        message: 'Abrindo BottomSheet de visualizar detalhes',
      });
      // Runs up to its first `await` before the next line, so the loading mark and the product are
      // set in the same event.
      void loadRules(product);
      setTapped(product);
    },
    close,
    /** Closes the details before another screen opens. */
    closeBottomSheet() {
      handleBottomSheetInteraction({
        ...closed,
        message: 'Fechando BottomSheet de detalhes de Produto',
        gesture: 'Clicando no X',
      });
      close();
    },
    // Differs from `closeBottomSheet` only in the message and gesture that are logged; both end in
    // `close`.
    dismiss() {
      handleBottomSheetInteraction({
        ...closed,
        message: 'Fechando BottomSheet de visualizar detalhes',
        gesture: 'Clicando ou arrastando para baixo.',
      });
      close();
    },
  };
}

/**
 * Holds the fields that both closing events share. It may stand below the hook because it is read
 * only when one of the closing functions runs, after the module has loaded.
 */
const closed = { screen: 'Search', trigger: 'click', action: 'close_bottomsheet' };

/** Loads and holds the card's rules for the products that were opened. */
function useRules() {
  const [{ beneficiary }] = useBeneficiaryService();
  const run = useSendQuery(QUERY_FIND_PRODUCT_WITH_RULES);
  // The key contains all variables, so the same product asked for with another card or person
  // counts as a different request.
  const ask = useNewestRequest(run, JSON.stringify);
  const status = useStatus();
  // Keyed by product id, so a product that is opened again shows its earlier rules at once while
  // they are loaded anew.
  const [rules, setRules] = useState<ReadonlyMap<ParsedProduct['id'], ProductRules>>(new Map());
  const [loadingId, setLoadingId] = useState<ParsedProduct['id']>();

  const cardNumber = beneficiary.activeCard?.number;
  const canAsk = ({ product }: ParsedProduct) => Boolean(product.ean?.code && cardNumber);

  async function loadRules({ id, product }: ParsedProduct) {
    // Repeats the test of `canAsk`, because `open` calls this function without asking first. It
    // also narrows both values for the variables below.
    if (!product.ean?.code || !cardNumber) return;
    status.removeErrors();
    setLoadingId(id);
    const variables = {
      ean: product.ean.code,
      name: '',
      cardNumber,
      // The query does not declare this variable, but the gateway expects it in the request.
      beneficiary: { id: beneficiary.id },
    };
    const answer = await ask(variables);
    // Returns before the loading mark is cleared, because without an answer the mark may already
    // belong to a newer load.
    if (!answer) return;
    setLoadingId(undefined);
    const { data, error } = answer;

    // Data that comes together with an error counts as a failure, so incomplete rules are not
    // stored.
    if (data && !error) {
      const [found] = formatProductsParsed(data);
      // Copies the map, because React would skip the render if it got the same object again. An
      // answer without a product leaves the earlier rules in place.
      if (found) setRules((last) => new Map(last).set(found.id, rulesOf(found.product)));
      return;
    }
    // Being offline is told to the user but not logged as a failed query.
    if (isOffline(error)) return tellOffline(status);
    onGetProductsFailed({
      screen: 'Search',
      trigger: 'graphql_error',
      query: 'QUERY_FIND_PRODUCT_WITH_RULES',
      message: 'Ocorreu um erro ao buscar detalhes do medicamento.',
      error,
    });
  }

  return { rules, loadingId, canAsk, loadRules };
}

/**
 * Changes the heart at once, and again if the service answers otherwise. If the request fails, the user is
 * told and the heart is not changed back.
 */
function useBookmark(change: Change) {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { addApiError } = useStatus();

  // A product outside the present results is left alone, since `change` alters only the entry with
  // the same id.
  useChangedHearts(({ id, isFavourite }) =>
    change(id, (last) => ({ ...last, selected: isFavourite })),
  );

  return useHeart(async (productId) => {
    const variables = { productId, beneficiary: { id: beneficiary.id } };
    const event = { screen: 'Search', mutation: 'MUTATION_SET_BOOKMARK' };
    onCreateBookmarkPress({
      ...event,
      trigger: 'createBookmark',
      variables: JSON.stringify(variables),
      message: 'Usuário clickou em favoritar',
    });
    // Flips the last state inside the updater, before the request is sent. Two quick flips
    // therefore cancel each other out instead of both starting from the same old value.
    change(productId, (last) => ({ ...last, selected: !last.selected }));
    try {
      const { data } = await client.mutate({ mutation: MUTATION_SET_BOOKMARK, variables });
      handleCreateBookmark({
        ...event,
        trigger: 'graphql_success',
        message: 'Produto Favoritado/Desfavoritado com sucesso.',
      });
      const isFavourite = data?.Products_toggleBookmark?.isBookmarked;
      // Only a real boolean is passed on. If the field is missing from the answer, the flipped
      // heart stays as it is.
      if (typeof isFavourite === 'boolean') tellHeart({ id: productId, isFavourite });
    } catch (error) {
      onCreateBookmarkFailed({
        ...event,
        trigger: 'graphql_error',
        message: 'Falhou ao favoritar.',
        error,
      });
      addApiError({ message: 'Algo deu errado. Tente novamente mais tarde!' });
    }
  });
}
