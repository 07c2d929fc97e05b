import { ScrollView, StyleSheet } from 'react-native';
import { ListRow } from '@/components/ListRow';
import { FailedBlock } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import { theme } from '@/theme';
import { SEARCH_FAILED } from '../../failure';
import { type AutoCompleteProps, chooseSuggestion } from '../chooseSuggestion';
import { useSuggestions } from '../useSuggestions';
import { LinesSkeleton } from './LinesSkeleton';

/** Names of the catalogue that begin as what was typed. */
export const AutoCompleteVorna = (props: AutoCompleteProps) => {
  const { loading, suggestions, error, reload } = useSuggestions(props.search, 10);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {loading ? (
        <LinesSkeleton />
      ) : error ? (
        <FailedBlock onRetry={reload}>{SEARCH_FAILED}</FailedBlock>
      ) : (
        <>
          <SectionTitle>
            {suggestions.length > 0 ? 'Sugestão' : 'Nenhum resultado encontrado.'}
          </SectionTitle>
          {suggestions.map((term) => (
            <ListRow
              key={term}
              title={term}
              hasChevron={false}
              onPress={() => chooseSuggestion(term, props)}
            />
          ))}
        </>
      )}
    </ScrollView>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xs, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
