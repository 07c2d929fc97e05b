import { useEffect, useRef, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { answersTo, useNetworkFallbackQuery } from '@/services/graphql';
import { useStatus } from '@/services/status';
import { allFirstLettersUpperCase, clearWhiteSpaces } from '@/services/text';
import { handleGetProducts, onGetProducts, onGetProductsFailed } from '../events';
import { isOffline, SEARCH_FAILED, tellOffline } from '../failure';
import { QUERY_SUGGESTIONS } from '../product/documents';

type Outcome = { loading: boolean; suggestions: readonly string[]; error?: unknown };

/** Names that the catalogue has for what was typed, at most so many. */
export function useSuggestions(search: string, most: number) {
  const [{ beneficiary }] = useBeneficiaryService();
  const [run] = useNetworkFallbackQuery(QUERY_SUGGESTIONS);
  const status = useStatus();
  const [outcome, setOutcome] = useState<Outcome>({ loading: true, suggestions: [] });
  const latest = useRef<object>(undefined);

  async function load() {
    if (!beneficiary.id) return setOutcome({ loading: false, suggestions: [] });
    const variables = { name: clearWhiteSpaces(search) };
    latest.current = variables;
    setOutcome({ loading: true, suggestions: [] });
    onGetProducts({
      component: 'AutoComplete',
      search: 'searching',
      term: variables.name,
      variables: JSON.stringify(variables),
      message: 'Autocomplete iniciando a busca de medicamentos',
    });
    const answer = await run({ variables }).catch(() => undefined);
    if (!answer || latest.current !== variables) return;

    if (answersTo(variables, answer)) {
      const names = answer.data?.Products_suggestions?.map((one) => one?.name ?? '') ?? [];
      handleGetProducts({
        component: 'AutoComplete',
        search: 'finished',
        term: search,
        results: `Autocomplete finalizou a busca com ${names.length}`,
      });
      const titles = names.slice(0, most).map((name) => allFirstLettersUpperCase(name));
      return setOutcome({ loading: false, suggestions: [...new Set(titles)] });
    }

    const error = answer.error ?? answer.failure;
    setOutcome({ loading: false, suggestions: [], error });
    if (isOffline(error)) return tellOffline(status);
    onGetProductsFailed({
      component: 'AutoComplete',
      search: 'unfinished',
      message: 'Ocorreu um erro ao buscar os medicamentos',
      error,
    });
    status.addError({ message: SEARCH_FAILED });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each text alone
  useEffect(() => {
    void load();
  }, [search, beneficiary.id]);

  return { ...outcome, reload: load };
}
