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
  /** "programs" if the person has chosen a programme there. */
  sourceTab: ProgramsTab | '' | undefined;
  /** Goes back to the programmes. */
  onPress: () => void;
  setIsVisible: (isVisible: boolean) => void;
}

/** Lists the products of the chosen programme that the person can still register for. */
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
