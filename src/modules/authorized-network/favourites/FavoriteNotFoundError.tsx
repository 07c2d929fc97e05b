import { NotFoundFavoriteProducts } from '@/components/illustrations';
import { LoadFailure } from '@/components/LoadFailure';
import { LOAD_FAILED } from './useFavourites';

interface FavoriteNotFoundErrorProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Shown in place of the favourites if they could not be loaded. */
export const FavoriteNotFoundError = (props: FavoriteNotFoundErrorProps) => (
  <LoadFailure {...props} illustration={NotFoundFavoriteProducts} text={LOAD_FAILED} />
);
