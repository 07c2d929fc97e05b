import type { ProgramsTab } from '@/routes/programs';
import type { EligibleProduct } from '../documents';
import { ErrorReturn } from './ErrorReturn';
import { ProductList } from './ProductList';
import { SearchNotFound } from './SearchNotFound';
import { SkeletonCard } from './SkeletonCard';

interface TabProductsProps {
  data: readonly EligibleProduct[];
  loading: boolean;
  error: unknown;
  onReload: () => void;
  /** "programs" once somebody came here by choosing a programme. */
  sourceTab: ProgramsTab | '' | undefined;
  /** Back to the programmes. */
  onPress: () => void;
  setIsVisible: (isVisible: boolean) => void;
}

/** What of the chosen programme one can still register for. */
export const TabProducts = ({
  data,
  loading,
  error,
  onReload,
  sourceTab,
  onPress,
  setIsVisible,
}: TabProductsProps) => {
  if (sourceTab !== 'programs') return <SearchNotFound />;
  if (loading) return <SkeletonCard />;
  if (error) return <ErrorReturn onReload={onReload} />;
  return <ProductList data={data} arrowOnPress={onPress} setIsVisible={setIsVisible} />;
};
