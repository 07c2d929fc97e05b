/*
 * Draws strokes on a 24 by 24 grid scaled to `size`, and takes the same two props as the library's
 * icons so that looks.ts can list it beside them.
 */
import Svg, { Path } from 'react-native-svg';

interface HomeOfficeCupProps {
  size: number;
  color: string;
}

/** A cup under a roof. */
export const HomeOfficeCup = ({ size, color }: HomeOfficeCupProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M3 10.500 12 3l9 7.500" />
    <Path d="M7 12.500h8V17a3 3 0 0 1-3 3h-2a3 3 0 0 1-3-3v-4.500Z" />
    <Path d="M15 13.500h1a2 2 0 0 1 0 4h-1" />
  </Svg>
);
