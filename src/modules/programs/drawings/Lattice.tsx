import { Circle, G, Path } from 'react-native-svg';

interface LatticeProps {
  /** The position of the node in the middle. */
  x: number;
  y: number;
  scale?: number;
  color: string;
  opacity: number;
}

/** The pattern of hexagons in the background of all three drawings. */
export const Lattice = ({ x, y, scale = 1, color, opacity }: LatticeProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`} opacity={opacity}>
    <Path d={strong} fill="none" stroke={color} strokeWidth={1.45} />
    <Path d={fine} fill="none" stroke={color} strokeWidth={0.72} />
    {nodes.map(([cx, cy, r]) => (
      <Circle
        key={`${cx} ${cy}`}
        cx={cx}
        cy={cy}
        r={r}
        fill="#478386"
        stroke={color}
        strokeWidth={1.28}
      />
    ))}
  </G>
);

/** Half the height of a hexagon whose sides are 1 long. */
const HEIGHT = Math.sqrt(3) / 2;

function hexagon(side: number, x = 0, y = 0) {
  const [half, height] = [side / 2, side * HEIGHT];
  return `M${x - side} ${y}L${x - half} ${y - height}H${x + half}L${x + side} ${y}L${x + half} ${y + height}H${x - half}Z`;
}

const OUTER = { side: 248, x: 124, y: 248 * HEIGHT };

const strong = [
  hexagon(59),
  hexagon(139),
  hexagon(OUTER.side),
  `M-375 0H0L${-OUTER.x} ${-OUTER.y}`,
].join('');

const fine = [
  hexagon(154),
  hexagon(94, -OUTER.x, OUTER.y),
  // Only the tips of these two hexagons are inside the picture.
  hexagon(94, OUTER.x + 94, -OUTER.y),
  hexagon(94, OUTER.x + 94, OUTER.y),
  `M0 0H375M${OUTER.x} ${-OUTER.y}L${-OUTER.x} ${OUTER.y}M0 0L77 ${154 * HEIGHT}`,
].join('');

const nodes: [x: number, y: number, radius: number][] = [
  [0, 0, 12.5],
  [-OUTER.x, -OUTER.y, 7.2],
  [OUTER.x, -OUTER.y, 7.2],
  [-OUTER.x, OUTER.y, 7.2],
  [OUTER.x, OUTER.y, 7.2],
  [-154, 0, 7.2],
  [-77, -154 * HEIGHT, 7.2],
  [77, 154 * HEIGHT, 7.2],
  [77, -154 * HEIGHT, 5.9],
  [-59, 0, 3.3],
  [29.5, -59 * HEIGHT, 3.3],
  [29.5, 59 * HEIGHT, 3.3],
];
