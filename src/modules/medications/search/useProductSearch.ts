import { useRef, useState } from 'react';
import type { ParsedProduct } from '@/records/product';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNewestRequest, useSendQuery } from '@/services/graphql';
import type { VariablesOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { clearWhiteSpaces } from '@/services/text';
import { handleGetProducts, onGetProducts, onGetProductsFailed } from '../events';
import { isOffline, SEARCH_FAILED, tellOffline } from '../failure';
import { QUERY_FIND_PRODUCT as QUERY } from '../product/documents';
import { formatProductsParsed } from '../product/parse';

/** A search term: a bar code, as it was read or typed, or a product's name. */
export type Term = { readonly kind: 'code' | 'name'; readonly text: string };

type Search = { readonly term: Term; readonly status: 'running' | 'listed' | 'failed' };
type Found = { readonly term: Term; readonly products: readonly ParsedProduct[] };

/**
 * Searches for products and holds the results. A new search cancels the earlier one. Searching for the same
 * term again does nothing, unless the last search has failed.
 */
export function useProductSearch() {
  const [{ beneficiary }] = useBeneficiaryService();
  const run = useSendQuery(QUERY);
  const request = useNewestRequest(run, searchedFor);
  const status = useStatus();
  const [search, setSearch] = useState<Search>();
  const [found, setFound] = useState<Found>();
  const latest = useRef<Search>(undefined);

  const follow = (next: Search) => {
    latest.current = next;
    setSearch(next);
    return next;
  };

  const list = (term: Term, products: readonly ParsedProduct[]) => {
    setFound({ term, products });
    follow({ term, status: 'listed' });
  };

  async function ask(term: Term, event: typeof refreshed) {
    const cardNumber = beneficiary.activeCard?.number;
    const variables = {
      ...variablesOf(term, beneficiary.id),
      // The query does not declare this variable, but the gateway expects it in the request.
      ...((term.kind === 'name' || event === refreshed) && { cardNumber }),
    };
    // An empty term finds nothing. The service would give all products for it.
    if (!variables.ean && !variables.name) return list(term, []);
    const canAsk = beneficiary.id && (term.kind === 'code' || cardNumber);
    if (!canAsk) return follow({ term, status: 'failed' });

    const { beneficiaryId: id, ...searched } = variables;
    onGetProducts({
      screen: 'Search',
      // The event of a refresh names the person in another way than the request.
      variables: JSON.stringify(
        event === refreshed ? { ...searched, beneficiary: { id } } : variables,
      ),
      query: 'QUERY_FIND_PRODUCT',
      ...event,
    });
    status.removeErrors();
    const started = follow({ term, status: 'running' });
    const answer = await request(variables);
    if (!answer || latest.current !== started) return;
    const { data, error } = answer;

    if (data && !error) {
      const products = formatProductsParsed(data);
      handleGetProducts({
        screen: 'Search',
        trigger: 'graphql_success',
        query: 'QUERY_FIND_PRODUCT',
        message: `Busca realizada com sucesso. Retornou ${products.length} produto(s)`,
      });
      return list(term, preferredFirst(products));
    }

    follow({ term, status: 'failed' });
    if (isOffline(error)) return tellOffline(status);
    onGetProductsFailed({
      screen: 'Search',
      trigger: 'graphql_error',
      query: 'QUERY_FIND_PRODUCT',
      message: 'Ocorreu um erro ao buscar os medicamentos.',
      error,
    });
    status.addError({ message: SEARCH_FAILED });
  }

  const start = (term: Term) => {
    const { current } = latest;
    if (isSame(term, current?.term) && current?.status !== 'failed') return;
    void ask(term, started[term.kind]);
  };

  const refresh = () => {
    if (latest.current) void ask(latest.current.term, refreshed);
  };

  /** Changes a product in the results. */
  const change = (id: ParsedProduct['id'], changes: (last: ParsedProduct) => ParsedProduct) =>
    setFound(
      (last) =>
        last && {
          ...last,
          products: last.products.map((one) => (one.id === id ? changes(one) : one)),
        },
    );

  return {
    term: search?.term,
    isLoading: search?.status === 'running',
    hasFailed: search?.status === 'failed',
    /** Whether the search needs a card, and the person still waits for the first one. */
    needsCard: search?.term.kind === 'name' && !beneficiary.activeCard?.number,
    /** The results for the present term. Undefined if there are none yet. */
    products: found && isSame(found.term, search?.term) ? found.products : undefined,
    start,
    refresh,
    change,
  };
}

const isSame = (one: Term, other: Term | undefined) =>
  one.kind === other?.kind && one.text === other.text;

const variablesOf = (
  { kind, text }: Term,
  beneficiaryId: string | null | undefined,
): VariablesOf<typeof QUERY> => ({
  // The text after a "-" does not belong to the code.
  ean: kind === 'code' ? text.replace(/-.*/s, '') : '',
  name: kind === 'name' ? clearWhiteSpaces(text) : '',
  beneficiaryId,
});

/** A stored answer may replace a failed request only if both have the same values of these variables. */
const searchedFor = ({ ean, name, beneficiaryId }: Partial<VariablesOf<typeof QUERY>>) =>
  JSON.stringify([ean, name, beneficiaryId]);

/** Puts the products of the preferred list first. Otherwise the order stays the same. */
const preferredFirst = (products: readonly ParsedProduct[]) => [
  ...products.filter(({ benefits }) => benefits?.active),
  ...products.filter(({ benefits }) => !benefits?.active),
];

const started = {
  code: {
    trigger: 'eanTerm changed',
    message: 'Essa ação é disparada quando o eanTerm é alterado.',
  },
  name: {
    trigger: 'findTerm changed',
    message: 'Essa ação é disparada quando o findTerm é alterado.',
  },
};

const refreshed = {
  trigger: 'onRefresh',
  message:
    'Essa ação é disparada quando o usuário arrasta a lista para baixo. E a pagina é recarregada.',
};
