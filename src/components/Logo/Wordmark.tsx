/*
 * Draws the outline `word` in one colour, with a height that keeps the ratio of 441 to 74: a width
 * of 160 gives about 26.8.
 */
import Svg, { Path } from 'react-native-svg';
import { word } from '@/components/illustrations/logoShapes';
import { theme } from '@/theme';

type Props = { width?: number; color?: string };

/** The name of the brand. */
export const Wordmark = ({ width = 160, color = theme.v2.palette.neutral.white }: Props) => (
  <Svg width={width} height={(width * 74) / 441} viewBox="0 0 441 74">
    <Path d={word} fill={color} />
  </Svg>
);
