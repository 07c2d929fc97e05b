export { SwipeCards } from './SwipeCards';
export { VirtualCard, virtualCardSkeleton } from './VirtualCard';
