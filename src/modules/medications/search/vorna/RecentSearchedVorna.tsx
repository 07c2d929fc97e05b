import History from 'lucide-react-native/icons/history';
import { ScrollView, StyleSheet } from 'react-native';
import { ListRow } from '@/components/ListRow';
import { EmptyBlock } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import { theme } from '@/theme';
import { useRecentSearches } from '../useRecentSearches';
import { MedicinePicture } from './MedicinePicture';

interface RecentSearchedVornaProps {
  searchTerm: (term: string) => void;
}

/** The names that were searched for last. */
export const RecentSearchedVorna = ({ searchTerm }: RecentSearchedVornaProps) => {
  const { recentSearched, choose } = useRecentSearches(searchTerm);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <SectionTitle>Buscados recentemente</SectionTitle>
      {recentSearched?.map(({ term }, at) => (
        <ListRow
          key={term}
          title={term}
          icon={<History size={20} color={palette.neutral[600]} />}
          hasChevron={false}
          hasDivider={at < recentSearched.length - 1}
          onPress={() => choose(term)}
        />
      ))}
      {recentSearched?.length === 0 && (
        <EmptyBlock picture={<MedicinePicture />}>Nenhuma busca encontrada</EmptyBlock>
      )}
    </ScrollView>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xs, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
