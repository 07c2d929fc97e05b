/*
 * Draws a check mark in an outlined circle as a 24 by 24 SVG, with colours that the caller can
 * replace.
 */
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

interface PositiveIconProps extends SvgProps {
  backgroundColor?: string;
  /** The colour of the check mark. */
  color?: string;
}

/**
 * The other props are spread last, so a caller's width or height wins. The outline keeps its green
 * whatever the two colours are.
 */
export const PositiveIcon = ({
  backgroundColor = '#E6F6ED',
  color = '#54C488',
  ...drawing
}: PositiveIconProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...drawing}>
    <Circle cx={12} cy={12} r={11} fill={backgroundColor} stroke="#54C488" strokeWidth={1.5} />
    <Path
      d="M7.500 12.300L10.700 15.500L16.700 9"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
