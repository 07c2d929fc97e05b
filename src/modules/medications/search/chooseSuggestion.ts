import { Keyboard } from 'react-native';
import { onSearchComplete } from '../events';
import { saveRecentSearch } from './recentSearches';

export interface AutoCompleteProps {
  /** What was typed. */
  search: string;
  /** Starts the search for the suggestion that is chosen. */
  setAutoCompleteTerm: (term: string) => void;
}

/** Keeps the suggestion among the recent searches, and searches for it. */
export function chooseSuggestion(
  selected: string,
  { search, setAutoCompleteTerm }: AutoCompleteProps,
) {
  onSearchComplete({
    search: 'completed',
    term: search,
    selected,
    message: 'Usuário finalizou a pesquisa por completo',
  });
  void saveRecentSearch(selected);
  setAutoCompleteTerm(selected);
  Keyboard.dismiss();
}
