/*
 * Renders one row per recent search and hands the tapped term to `choose`, which comes from
 * useRecentSearches together with the list. While the list is undefined, neither rows nor the
 * empty text appear, because that text needs a length of exactly 0.
 */
import History from 'lucide-react-native/icons/history';
import { StyleSheet } from 'react-native';
import { ListRow } from '@/components/ListRow';
import { ScreenScroll } from '@/components/Screen';
import { SectionTitle } from '@/components/SectionTitle';
import { theme } from '@/theme';
import { useRecentSearches } from '../useRecentSearches';
import { NothingFound } from './NothingFound';

interface RecentSearchedVornaProps {
  searchTerm: (term: string) => void;
}

/** Lists the recent searches, in the new interface. */
export const RecentSearchedVorna = ({ searchTerm }: RecentSearchedVornaProps) => {
  // Each term is also its row's React key, so terms must be unique. The last row has no divider:
  // with three searches, rows 0 and 1 get one, and row 2 does not because 2 < 2 is false.
  const { recentSearched, choose } = useRecentSearches(searchTerm);
  return (
    <ScreenScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <SectionTitle accessibilityLabel="Buscados Recentemente">Buscados recentemente</SectionTitle>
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
      {recentSearched?.length === 0 && <NothingFound text="Nenhuma busca encontrada" />}
    </ScreenScroll>
  );
};

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  content: { paddingTop: space.xs, paddingHorizontal: space.lg, paddingBottom: space.lg },
});
