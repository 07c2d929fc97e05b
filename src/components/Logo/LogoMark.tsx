/*
 * Draws the shapes of `sprout` on a circle that touches all four edges of a square canvas of 96
 * units, which `size` scales as a whole.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { sprout } from '@/components/illustrations/logoShapes';
import { theme } from '@/theme';

const { palette } = theme.v2;

/** The brand's sign without its name. */
export const LogoMark = ({ size = 48 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 96 96">
    <Circle cx="48" cy="48" r="48" fill={palette.primaryBrand.key} />
    {sprout.map((path) => (
      <Path key={path} d={path} fill={palette.primaryVorna.key} />
    ))}
  </Svg>
);
