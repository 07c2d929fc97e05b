export { CardSkeleton } from './CardSkeleton';
export { RowSkeleton } from './RowSkeleton';
export { Bone, SkeletonGroup } from './Skeleton';
