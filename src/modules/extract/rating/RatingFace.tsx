/*
 * Draws the icon of a rating option in the colour the caller chooses, 43 in size by default.
 */
import type { RatingOption } from './ratingOptions';

interface RatingFaceProps {
  option: RatingOption;
  color: string;
  size?: number;
}

export const RatingFace = ({ option: { Face }, color, size = 43 }: RatingFaceProps) => (
  <Face size={size} strokeWidth={1.5} color={color} />
);
