import { memo } from 'react';
import { CardImage, type CardImageProps } from './CardImage';
import { CardTile, type CardTileProps } from './CardTile';

type MemoizedCardProps =
  ({ variant: 'image' } & CardImageProps) | ({ variant?: 'outline' | 'bold' } & CardTileProps);

/** One card of the new interface: a tile for lists, or with `variant` "image" the card itself. */
export const MemoizedCard = memo(function Card({ variant, ...card }: MemoizedCardProps) {
  return variant === 'image' ? <CardImage {...card} /> : <CardTile {...card} />;
});
