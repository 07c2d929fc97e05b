import Heart from 'lucide-react-native/icons/heart';
import { theme } from '@/theme';

const { palette } = theme;

/** The heart, filled for a favourite. */
export const FavouriteHeart = ({ isFavourite }: { isFavourite: boolean }) => (
  <Heart
    size={27}
    color={palette.primary.main}
    fill={isFavourite ? palette.primary.main : 'none'}
  />
);
