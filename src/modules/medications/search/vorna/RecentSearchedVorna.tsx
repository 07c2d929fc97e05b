import History from 'lucide-react-native/icons/history';
import PillBottle from 'lucide-react-native/icons/pill-bottle';
import { ScrollView, StyleSheet } from 'react-native';
import { IconTile } from '@/components/icons';
import { ListRow } from '@/components/ListRow';
import { EmptyBlock } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import { theme } from '@/theme';
import { useRecentSearches } from '../useRecentSearches';

interface RecentSearchedVornaProps {
  searchTerm: (term: string) => void;
}

/** The names that were searched for last. */
export const RecentSearchedVorna = ({ searchTerm }: RecentSearchedVornaProps) => {
  const { recentSearched, choose } = useRecentSearches(searchTerm);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <SectionTitle>Buscados recentemente</SectionTitle>
      {recentSearched?.map(({ term }) => (
        <ListRow
          key={term}
          title={term}
          icon={<History size={20} color={palette.neutral[600]} />}
          hasChevron={false}
          onPress={() => choose(term)}
        />
      ))}
      {recentSearched?.length === 0 && (
        <EmptyBlock
          picture={
            <IconTile size={64}>
              <PillBottle size={28} color={palette.primaryVorna.key} />
            </IconTile>
          }
        >
          Nenhuma busca encontrada
        </EmptyBlock>
      )}
    </ScrollView>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xs, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
