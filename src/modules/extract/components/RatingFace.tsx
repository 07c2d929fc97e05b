/*
 * Draws the face of a rating option on a round tile, in the option's own colours when lit and in
 * greys otherwise.
 */
import { IconTile } from '@/components/icons';
import { theme } from '@/theme';
import type { RatingOption } from '../ratingOptions';

const { neutral } = theme.v2.palette;

interface RatingFaceProps {
  option: RatingOption;
  /** In its colour; else grey. */
  isLit: boolean;
  /**
   * The side of the tile. The default of 56 gives a radius of 28, hence a circle, and a face of
   * about 32.
   */
  size?: number;
}

export const RatingFace = ({ option, isLit, size = 56 }: RatingFaceProps) => {
  const { Face, color, ink } = option;
  return (
    <IconTile size={size} radius={size / 2} color={isLit ? color : neutral[50]}>
      <Face size={size * 0.57} color={isLit ? ink : neutral[700]} />
    </IconTile>
  );
};
