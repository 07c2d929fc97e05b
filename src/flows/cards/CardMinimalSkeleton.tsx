import { CardSkeleton } from '@/components/Skeleton';
import { TILE_HEIGHT } from './CardTile';

/** A card's tile that is on its way. */
export const CardMinimalSkeleton = () => <CardSkeleton height={TILE_HEIGHT} />;
