/*
 * Looks up suggestions for the typed text and shows a loading mark, an error with reload, or the
 * names. A press on a name goes to `chooseSuggestion`, which reports it, stores it as a recent
 * search and starts the search.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { Loading } from '@/components/Loading';
import { processQuery } from '@/components/QueryOutcome';
import { ScreenScroll } from '@/components/Screen';
import { theme } from '@/theme';
import { type AutoCompleteProps, chooseSuggestion } from '../chooseSuggestion';
import { useSuggestions } from '../useSuggestions';
import { NameList } from './NameList';

/** Suggests names of medicines for the typed text, in the old interface. */
export const AutoComplete = (props: AutoCompleteProps) => {
  const { loading, suggestions, error, reload } = useSuggestions(props.search, 5);
  // Tested before the error, so a reload shows the loading mark even if an earlier error is still
  // set.
  if (loading) return <Loading centered />;
  if (error)
    return <ScreenScroll>{processQuery({ loading, error, refetch: reload })}</ScreenScroll>;
  // An empty result is no error: the title changes to the "nothing found" text and, through
  // `isTitleSaid`, `NameList` has it spoken.
  return (
    <NameList
      isTitleSaid
      title={suggestions.length > 0 ? 'Sugestão' : 'Nenhum resultado encontrado.'}
      names={suggestions}
      icon={<Lightbulb size={20} color={theme.palette.primary.main} />}
      onPress={(term) => chooseSuggestion(term, props)}
    />
  );
};
