import { memo } from 'react';
import { CardImage, type CardImageProps } from './CardImage';
import { CardTile, type CardTileProps } from './CardTile';

type MemoizedCardProps =
  ({ variant: 'image' } & CardImageProps) | ({ variant?: 'outline' | 'bold' } & CardTileProps);

/** A card in the new interface: a tile for lists, or a picture of the card if `variant` is "image". */
export const MemoizedCard = memo(function Card({ variant, ...card }: MemoizedCardProps) {
  return variant === 'image' ? <CardImage {...card} /> : <CardTile {...card} />;
});
