/*
 * Draws four dots in a view box of 28 by 8, so at the default 28 by 30 they keep their scale and
 * stand in the middle of the height.
 */
import Svg, { Circle } from 'react-native-svg';

interface FourDotsIconProps {
  width?: number;
  height?: number;
  color: string;
}

/** Four dots, as in a hidden PIN. */
export const FourDotsIcon = ({ width = 28, height = 30, color }: FourDotsIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 28 8" fill={color}>
    {[4, 10.7, 17.3, 24].map((x) => (
      <Circle key={x} cx={x} cy={4} r={2.6} />
    ))}
  </Svg>
);
