export { CardHorizontalSkeleton } from './CardHorizontalSkeleton';
export { CardMinimalSkeleton } from './CardMinimalSkeleton';
export { CardVerticalSkeleton } from './CardVerticalSkeleton';
export { formatCardNumber } from './formatCardNumber';
export { MemoizedCard, type MemoizedCardProps } from './MemoizedCard';
export * from './pictures';
export * from './pin';
export { type CardInfo, useCardToken } from './useCardToken';
export { virtualCardAddress } from './virtualCardAddress';
