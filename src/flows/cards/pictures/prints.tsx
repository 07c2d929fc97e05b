import { Circle, G, Path, Rect } from 'react-native-svg';
import { sprout, vorna, word } from '@/components/illustrations/logoShapes';

// The things that are printed on the cards. `x` and `y` are the place of the upper left corner.

interface PrintProps {
  x: number;
  y: number;
  color?: string;
  /** The size, where 1 is the size of the drawing. */
  scale?: number;
  opacity?: number;
}

const place = ({ x, y, scale = 1 }: PrintProps) => `translate(${x} ${y}) scale(${scale})`;

/** The brand's sprout, 96 by 96. */
export const Sprout = ({ color = '#B4FF2C', opacity, ...at }: PrintProps) => (
  <G transform={place(at)} fill={color} opacity={opacity}>
    {sprout.map((path) => (
      <Path key={path} d={path} />
    ))}
  </G>
);

/** The brand's name, 441 by 74. */
export const Name = ({ color = '#FFFFFF', ...at }: PrintProps) => (
  <Path transform={place(at)} d={word} fill={color} />
);

/** The wallet's name, 100 by 41. */
export const WalletName = ({ color = '#B4FF2C', ...at }: PrintProps) => (
  <Path transform={place(at)} d={vorna} fill={color} />
);

/** The chip, 34 by 26. */
export const Chip = (at: PrintProps) => (
  <G transform={place(at)}>
    <Rect width="34" height="26" rx="5" fill="#E9DFB8" />
    <Path
      d="M0 9H11V17H0M34 9H23V17H34M11 9Q11 4 17 4T23 9M11 17Q11 22 17 22T23 17M17 0V4M17 22V26"
      fill="none"
      stroke="#8C7C45"
      strokeWidth="1"
    />
  </G>
);

/** The sign for contactless payments, 14 by 20. */
export const Waves = ({ color = '#FFFFFF', opacity = 0.9, ...at }: PrintProps) => (
  <Path
    transform={place(at)}
    d="M1 7Q3 10 1 13M5 4.5Q8.5 10 5 15.5M9 2Q14 10 9 18"
    fill="none"
    stroke={color}
    strokeOpacity={opacity}
    strokeWidth="1.8"
    strokeLinecap="round"
  />
);

/** Circles around one point that reach beyond the card's edge. */
export const Rings = ({ x, y, color = '#FFFFFF', opacity = 0.07 }: PrintProps) => (
  <G fill="none" stroke={color} strokeOpacity={opacity} strokeWidth="1">
    {[46, 70, 94, 118, 142, 166, 190, 214].map((radius) => (
      <Circle key={radius} cx={x} cy={y} r={radius} />
    ))}
  </G>
);
