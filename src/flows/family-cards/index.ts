export { Dependents } from './Dependents';
export { SwipeCards } from './SwipeCards';
export { useScreenReader } from './useScreenReader';
export { VirtualCard, virtualCardSkeleton } from './VirtualCard';
