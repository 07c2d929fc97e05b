/*
 * Draws small SVG parts that a scene places and scales with a `G` of its own, since the parts use
 * fixed coordinates and open no canvas. What comes later in a part lies on top: in `Phone` the
 * dark bar follows `children`, so a drawing that fills the screen can't hide it. `BenefitCard`
 * shows `Mark` at 0.62, about 20 units wide, and can name it before its declaration because it is
 * read only when the card renders.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { sprout } from './logoShapes';
import { green, grey, ink, lime, orange, teal, white } from './palette';

/** A phone, 100 × 200, with its screen's content in a drawing of 88 × 188. */
export const Phone = ({ children, screen = white }: { children?: ReactNode; screen?: string }) => (
  <>
    <Rect width={100} height={200} rx={17} fill={ink} />
    <G transform="translate(6 6)">
      <Rect width={88} height={188} rx={12} fill={screen} />
      {children}
      <Rect x={32} y={5} width={24} height={6} rx={3} fill={ink} />
    </G>
  </>
);

/** The benefit card, 108 × 68. */
export const BenefitCard = () => (
  <>
    <Rect width={108} height={68} rx={9} fill={teal.base} />
    <Path d="M62 0H99A9 9 0 0 1 108 9V59A9 9 0 0 1 99 68H34C58 58 70 34 62 0Z" fill={teal.shade} />
    <Rect x={12} y={26} width={17} height={13} rx={3} fill={orange.pale} />
    <Path d="M12 32.5H29M20.5 26V39" stroke={orange.base} strokeWidth={1.2} />
    <G transform="translate(76 10) scale(0.62)">
      <Mark color={lime} />
    </G>
    <Rect x={12} y={50} width={40} height={5} rx={2.5} fill={white} opacity={0.8} />
    <Rect x={12} y={11} width={28} height={5} rx={2.5} fill={white} />
  </>
);

/** The brand's sprout, 32 × 32. */
export const Mark = ({ color }: { color: string }) => (
  <G transform="translate(16 16) scale(0.53) translate(-48 -49)" fill={color}>
    {sprout.map((path) => (
      <Path key={path} d={path} />
    ))}
  </G>
);

/** Lines of text on a screen or on paper. */
export const TextLines = ({
  x,
  y,
  widths,
  color = grey.light,
  gap = 11,
}: {
  x: number;
  y: number;
  /**
   * One line is drawn for each width, from top to bottom; an empty list draws nothing.
   */
  widths: number[];
  color?: string;
  /**
   * The distance from the top of one line to the top of the next. A line is 5 high, so 11 leaves 6
   * free; with `y` 84 and a gap of 13, two lines start at 84 and 97.
   */
  gap?: number;
}) => (
  <>
    {widths.map((width, line) => (
      <Rect
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines never move
        key={line}
        x={x}
        y={y + line * gap}
        width={width}
        height={5}
        rx={2.5}
        fill={color}
      />
    ))}
  </>
);

/** A round badge with a check mark; its centre is at 0, 0. */
export const CheckBadge = ({ radius = 32 }: { radius?: number }) => (
  <G transform={`scale(${radius / 32})`}>
    <Circle r={32} fill={green.base} />
    <Path
      d="M-15 1L-5 12L15 -10"
      fill="none"
      stroke={white}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
);
