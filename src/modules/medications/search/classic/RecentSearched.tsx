/*
 * Shows the stored searches through `NameList`. A press goes to `choose` from `useRecentSearches`,
 * which was given the parent's `searchTerm`.
 */
import History from 'lucide-react-native/icons/history';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { useRecentSearches } from '../useRecentSearches';
import { NameList } from './NameList';

interface RecentSearchedProps {
  searchTerm: (term: string) => void;
}

/** Lists the recent searches, in the old interface. */
export const RecentSearched = ({ searchTerm }: RecentSearchedProps) => {
  const { recentSearched, choose } = useRecentSearches(searchTerm);
  // `recentSearched` can be undefined, and then only the title appears. The "nothing found" text
  // needs a length of exactly 0, so it isn't shown before the list is there.
  return (
    <NameList
      title="Buscados recentemente"
      titleLabel="Buscados Recentemente"
      names={recentSearched?.map(({ term }) => term) ?? []}
      icon={<History size={20} color={theme.palette.primary.main} />}
      onPress={choose}
    >
      {recentSearched?.length === 0 && (
        <TheText
          variant="body1"
          accessibilityLabel="Nenhuma busca encontrada"
          style={{ marginTop: 16 }}
        >
          Nenhuma busca encontrada
        </TheText>
      )}
    </NameList>
  );
};
