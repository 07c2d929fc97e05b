/*
 * Draws two small marks for products. The label of the preferred list takes its colour from the
 * caller, for strokes and dots alike, while the heart has the theme's primary colour in both
 * states and shows a favourite by its fill alone.
 */
import Heart from 'lucide-react-native/icons/heart';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { theme } from '@/theme';

const { palette } = theme;

/** The label of the preferred list. */
export const PreferredListIcon = ({ color }: { color: string }) => (
  <Svg width={32} height={18} viewBox="0 0 32 18" fill="none" stroke={color} strokeWidth={1.5}>
    <Rect x={1} y={1} width={30} height={16} rx={8} />
    <Path d="m13 12.5 6-7" strokeLinecap="round" />
    <Circle cx={12.5} cy={6.5} r={1.25} fill={color} stroke="none" />
    <Circle cx={19.5} cy={11.5} r={1.25} fill={color} stroke="none" />
  </Svg>
);

/** The heart, filled for a favourite. */
export const FavouriteHeart = ({ isFavourite }: { isFavourite: boolean }) => (
  <Heart
    size={27}
    color={palette.primary.main}
    fill={isFavourite ? palette.primary.main : 'none'}
  />
);
