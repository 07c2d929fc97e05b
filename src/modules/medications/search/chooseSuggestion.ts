import { Keyboard } from 'react-native';
import { onSearchComplete } from '../events';
import { saveRecentSearch } from './recentSearches';

export interface AutoCompleteProps {
  /** The typed text. */
  search: string;
  /** Starts the search for the chosen suggestion. */
  setAutoCompleteTerm: (term: string) => void;
}

/** Stores the suggestion in the recent searches and searches for it. */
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
