/*
 * Draws a heart that changes both colour and fill with `isFavourite`, while `FavouriteHeart`
 * changes only the fill.
 */
import Heart from 'lucide-react-native/icons/heart';
import { theme } from '@/theme';

const { palette } = theme.v2;

/** The heart, filled for a favourite. */
export const FavouriteMark = ({ isFavourite }: { isFavourite: boolean }) => (
  <Heart
    size={24}
    color={isFavourite ? palette.supportDanger[400] : palette.neutral[600]}
    fill={isFavourite ? palette.supportDanger[400] : 'none'}
  />
);
