/*
 * Sends the cleaned text to the suggestions query and holds the loading mark, names and error as
 * one outcome, so that they change together. A load starts when the text or the beneficiary's id
 * changes, and a caller can repeat it through `reload`. Failures end up in the outcome and are
 * also shown through the status service.
 */
import { useEffect, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNewestRequest, useSendQuery } from '@/services/graphql';
import { useStatus } from '@/services/status';
import { allFirstLettersUpperCase, clearWhiteSpaces } from '@/services/text';
import { handleGetProducts, onGetProducts, onGetProductsFailed } from '../events';
import { isOffline, SEARCH_FAILED, tellOffline } from '../failure';
import { QUERY_SUGGESTIONS } from '../product/documents';

type Outcome = { loading: boolean; suggestions: readonly string[]; error?: unknown };

/** Loads suggestions for the typed text. Gives no more than `most`. */
export function useSuggestions(search: string, most: number) {
  const [{ beneficiary }] = useBeneficiaryService();
  const run = useSendQuery(QUERY_SUGGESTIONS);
  const ask = useNewestRequest(run, JSON.stringify);
  const status = useStatus();
  // Starts as loading because the first load begins in an effect, after the first render.
  // Otherwise an empty result would show for a moment.
  const [outcome, setOutcome] = useState<Outcome>({ loading: true, suggestions: [] });

  async function load() {
    // Without an id nothing is sent and the result is empty, not an error. The effect runs again
    // when the id arrives.
    if (!beneficiary.id) return setOutcome({ loading: false, suggestions: [] });
    status.removeErrors();
    const variables = { name: clearWhiteSpaces(search) };
    setOutcome({ loading: true, suggestions: [] });
    onGetProducts({
      component: 'AutoComplete',
      search: 'searching',
      term: variables.name,
      variables: JSON.stringify(variables),
      message: 'Autocomplete iniciando a busca de medicamentos',
    });
    const answer = await ask(variables);
    // Without an answer the outcome stays untouched, so this call can't overwrite the state of a
    // newer one.
    if (!answer) return;
    const { data, error } = answer;

    if (data && !error) {
      const names = data.Products_suggestions?.map((one) => one?.name ?? '') ?? [];
      handleGetProducts({
        component: 'AutoComplete',
        search: 'finished',
        term: search,
        results: `Autocomplete finalizou a busca com ${names.length}`,
      });
      // The list is cut before equal titles are merged: if two of the first ten names give the
      // same title, nine remain. Titles are therefore unique, and a list can use them as keys.
      const titles = names.slice(0, most).map((name) => allFirstLettersUpperCase(name));
      return setOutcome({ loading: false, suggestions: [...new Set(titles)] });
    }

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

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another text or person needs a new load
  useEffect(() => {
    void load();
  }, [search, beneficiary.id]);

  return { ...outcome, reload: load };
}
