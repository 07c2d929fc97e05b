export { CardHorizontalSkeleton } from './CardHorizontalSkeleton';
export { CardMinimalSkeleton } from './CardMinimalSkeleton';
export { CardVerticalSkeleton } from './CardVerticalSkeleton';
export { MemoizedCard, type MemoizedCardProps } from './MemoizedCard';
export * from './pictures';
