import { ScrollView, StyleSheet } from 'react-native';
import { ListRow } from '@/components/ListRow';
import { EmptyBlock, FailedBlock } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import { theme } from '@/theme';
import { SEARCH_FAILED } from '../../failure';
import { type AutoCompleteProps, chooseSuggestion } from '../chooseSuggestion';
import { useSuggestions } from '../useSuggestions';
import { LinesSkeleton } from './LinesSkeleton';
import { MedicinePicture } from './MedicinePicture';

/** Names of the catalogue that begin as what was typed. */
export const AutoCompleteVorna = (props: AutoCompleteProps) => {
  const { loading, suggestions, error, reload } = useSuggestions(props.search, 10);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {loading ? (
        <LinesSkeleton />
      ) : error ? (
        <FailedBlock onRetry={reload}>{SEARCH_FAILED}</FailedBlock>
      ) : suggestions.length === 0 ? (
        <EmptyBlock picture={<MedicinePicture />}>Nenhum resultado encontrado.</EmptyBlock>
      ) : (
        <>
          <SectionTitle>Sugestão</SectionTitle>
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
    </ScrollView>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xs, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
