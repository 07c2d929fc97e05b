import Heart from 'lucide-react-native/icons/heart';
import Pill from 'lucide-react-native/icons/pill';
import { theme } from '@/theme';

const { palette } = theme;

export const GenericMark = () => (
  <Pill size={20} color={palette.warning.main} accessibilityLabel="Genérico" />
);

/** The heart, filled for a favourite. */
export const FavouriteHeart = ({ isFavourite }: { isFavourite: boolean }) => (
  <Heart
    size={27}
    color={palette.primary.main}
    fill={isFavourite ? palette.primary.main : 'none'}
  />
);
