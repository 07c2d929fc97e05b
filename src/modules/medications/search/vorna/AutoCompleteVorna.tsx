/*
 * Shows one of four things for the search text: a loading page, the outcome of a failed query, a
 * notice that there are no names, or up to ten names as rows. A tapped name goes to
 * `chooseSuggestion` together with the props of this component, which decide what happens next.
 */
import { StyleSheet } from 'react-native';
import { ListRow } from '@/components/ListRow';
import { LoadingPage } from '@/components/Loading';
import { processQuery } from '@/components/QueryOutcome';
import { ScreenScroll } from '@/components/Screen';
import { SectionTitle } from '@/components/SectionTitle';
import { theme } from '@/theme';
import { type AutoCompleteProps, chooseSuggestion } from '../chooseSuggestion';
import { useSuggestions } from '../useSuggestions';
import { NothingFound } from './NothingFound';

/** Suggests names of medicines for the typed text, in the new interface. */
export const AutoCompleteVorna = (props: AutoCompleteProps) => {
  const { loading, suggestions, error, reload } = useSuggestions(props.search, 10);
  if (loading) return <LoadingPage />;
  // Comes after the loading check. `reload` first sets an outcome without an error, so the loading
  // page takes the place of the error while the query runs again.
  if (error)
    return <ScreenScroll>{processQuery({ loading, error, refetch: reload })}</ScreenScroll>;
  // The keyboard is often still open here. Without "handled", the first tap on a row would only
  // close the keyboard and not choose the name.
  return (
    <ScreenScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {suggestions.length === 0 ? (
        <NothingFound text="Nenhum resultado encontrado." />
      ) : (
        <>
          <SectionTitle accessibilityLabel="Sugestão">Sugestão</SectionTitle>
          {suggestions.map((term, at) => (
            <ListRow
              key={term}
              title={term}
              hasChevron={false}
              hasDivider={at < suggestions.length - 1}
              onPress={() => chooseSuggestion(term, props)}
            />
          ))}
        </>
      )}
    </ScreenScroll>
  );
};

/**
 * `styles` reads this while the module loads, so it must stand before it.
 */
const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xs, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
