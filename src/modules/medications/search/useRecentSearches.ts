/*
 * Loads the stored names once for each mount and gives them together with a function for a tap on
 * one of them. A failed read is logged and becomes an empty list, so the screen needs no error
 * state. Both outcomes go through the same second step, which is why a failure also logs
 * `not_found`.
 */
import { useEffect, useState } from 'react';
import { handleRecentSearch, onCatch, onRecentSearchPress } from '../events';
import { type RecentSearchedItem, readRecentSearches } from './recentSearches';

const component = 'RecentSearched';
const trigger = 'loadRecentSearches';

/** Reads the recent searches when the list is shown. `choose` searches for the tapped name. */
export function useRecentSearches(searchTerm: (term: string) => void) {
  const [recentSearched, setRecentSearched] = useState<readonly RecentSearchedItem[]>();

  useEffect(() => {
    // Set by the cleanup. A read that ends after the list has gone then neither sets state nor
    // logs `not_found`, though `load` has still logged its own outcome.
    let isGone = false;
    const load = async () => {
      try {
        const items = await readRecentSearches();
        const message = `Leitura dos medicamentos buscados finalizada com ${items.length} resultado(s)`;
        handleRecentSearch({ component, action: 'load_complete', trigger, message });
        return items;
      } catch (error) {
        const message = 'Falha ao ler os medicamentos buscados recentemente';
        onCatch({ component, action: 'first_load', trigger, error, message });
        return [];
      }
    };
    // Needs no `catch`, since `load` turns a failed read into an empty list itself.
    load().then((items) => {
      if (isGone) return;
      setRecentSearched(items);
      if (items.length > 0) return;
      handleRecentSearch({
        component,
        action: 'not_found',
        status: 'Primeira vez / Não finalizou pesquisa',
        message: 'Lista de busca recentes carregada sem items.',
      });
    });
    return () => {
      isGone = true;
    };
  }, []);

  // The tap is logged before the search starts, because the search may take this list off the
  // screen.
  const choose = (term: string) => {
    onRecentSearchPress({
      component,
      action: 'click',
      term,
      message: 'Usuário clicou em um item na busca recente.',
    });
    searchTerm(term);
  };

  /** `recentSearched` is undefined until the list is read. */
  return { recentSearched, choose };
}
