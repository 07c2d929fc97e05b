/*
 * Draws a phone with a downward arrow from plain shapes in a fixed space of 145 by 144 units,
 * which the viewBox scales to the width and height asked for. Later shapes cover earlier ones, so
 * their order matters: the white display must follow the phone's body, and the short progress bar
 * must follow the pale one of the same origin.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { theme } from '@/theme';

/**
 * Read once when the module loads, so the drawing keeps these colours from then on.
 */
const { palette } = theme.v2;

/** A phone that receives something new. */
export const UpdateIllustration = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox="0 0 145 144" accessibilityElementsHidden>
    <Circle cx="72.5" cy="72" r="64" fill={palette.primaryVorna[50]} />
    <Circle cx="22" cy="38" r="5" fill={palette.primaryBrand[200]} />
    <Circle cx="126" cy="104" r="7" fill={palette.primaryBrand[400]} />
    <Path d="M118 30l3 7 7 3-7 3-3 7-3-7-7-3 7-3z" fill={palette.primaryBrand[500]} />
    <Rect x="44" y="20" width="57" height="104" rx="11" fill={palette.primaryVorna.key} />
    <Rect x="49" y="26" width="47" height="92" rx="6" fill={palette.neutral.white} />
    <Rect x="64" y="29.5" width="17" height="3.5" rx="1.75" fill={palette.primaryVorna[100]} />
    <Circle cx="72.5" cy="66" r="17" fill={palette.primaryBrand[500]} />
    <G
      stroke={palette.neutral.white}
      strokeWidth="3.5"
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    >
      <Path d="M72.5 57.5v16" />
      <Path d="M65.5 67l7 7 7-7" />
    </G>
    <Rect x="57" y="93" width="31" height="5" rx="2.5" fill={palette.primaryVorna[50]} />
    <Rect x="57" y="93" width="21" height="5" rx="2.5" fill={palette.primaryVorna.key} />
    <Rect x="63" y="103" width="19" height="4" rx="2" fill={palette.primaryVorna[50]} />
  </Svg>
);
