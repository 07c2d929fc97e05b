/*
 * Draws the woman from simple shapes. SVG paints in the order of the elements, so that order is
 * the depth: back hair, body, rings, neck, head, then both arms. The back hair and the head are
 * separate because the neck lies between them, and they need the same rotation of 6 degrees about
 * 0, -30 to stay together. That point is the top of the neck, and the chin reaches down to -18, so
 * the overlap hides the joint.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

const skin = '#E6EDED';
/**
 * Colours the hair as well as the outlines, and at an opacity of 0.25 the shadow on the neck.
 */
const ink = '#004441';
/**
 * Shared by the body, the sleeves and the small phone, so they change colour together.
 */
const cloth = '#548684';

/**
 * Has its own `stroke`, which `Limb` replaces for its upper line. For a width of 15 it draws 17.6
 * in ink and then 15 in the skin's colour, which leaves an outline of 1.3 on each side. The round
 * ends shape the fingertips.
 */
const line = {
  fill: 'none',
  stroke: ink,
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** A woman at a table who looks at the phone in her hand. The base of her neck is at 0, 0. */
export const Reader = () => (
  <>
    <G transform="rotate(6 0 -30)">
      <Circle cx={-3} cy={-106} r={16} fill={ink} />
      <Path d="M-14 -97L8 -99" stroke="#8AACAA" strokeWidth={3.5} strokeLinecap="round" />
      <Path
        d="M0 -98C28 -99 38 -80 38 -58C38 -34 46 -10 36 18C28 26 16 22 12 12H-14C-18 24 -32 28 -40 20C-48 -8 -38 -34 -38 -58C-38 -80 -28 -97 0 -98Z"
        fill={ink}
      />
    </G>
    <Path
      d="M-19 -4C-28 4 -42 6 -52 13C-64 21 -69 40 -73 62L-76 104H76L73 62C69 40 64 21 52 13C42 6 28 4 19 -4Z"
      fill={cloth}
    />
    {rings.map(([x, y]) => (
      <Circle
        key={`${x} ${y}`}
        cx={x}
        cy={y}
        r={2.6}
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={1.2}
      />
    ))}
    <Path
      d="M-11 -30V-8C-13 -4 -17 -3 -20 -3C-14 16 14 16 20 -3C17 -3 13 -4 11 -8V-30Z"
      fill={skin}
    />
    <Path d="M-11 -24C-4 -14 6 -13 11 -20V-10C4 -5 -6 -8 -11 -14Z" fill={ink} opacity={0.25} />
    <Path d="M-20 -3C-14 16 14 16 20 -3" {...line} />
    <G transform="rotate(6 0 -30)">
      <Head />
    </G>
    <RestingArm />
    <ReadingArm />
  </>
);

/**
 * The pattern on the clothes. Each position is also the React key, so no pair may occur twice. The
 * sleeves are painted later and cover rings beneath them, such as the one at -44, 30.
 */
const rings: [x: number, y: number][] = [
  [-44, 30],
  [-20, 34],
  [6, 28],
  [30, 34],
  [-32, 52],
  [-6, 50],
  [18, 54],
  [-50, 72],
  [-20, 74],
  [6, 74],
  [32, 76],
];

/**
 * Drawn upright, as the tilt comes from the group around it. The face is first, then the front
 * hair over the forehead, then brows, eyes, nose and mouth. The eyes are two arcs that sag in the
 * middle, which makes the lids look lowered towards the phone. Coordinates count from the base of
 * the neck, so the whole face has negative y values.
 */
const Head = () => (
  <>
    <Path
      d="M-25 -64C-27 -92 27 -92 25 -64C25 -50 24 -41 18 -32C13 -23 7 -18 0 -18C-7 -18 -13 -23 -18 -32C-24 -41 -25 -50 -25 -64Z"
      fill={skin}
    />
    <Path
      d="M4 -94C-24 -97 -34 -80 -31 -52C-30 -44 -27 -38 -25 -36C-25 -50 -23 -62 -14 -70C-6 -76 2 -80 6 -86C10 -78 18 -74 22 -66C25 -58 25 -48 25 -38C30 -46 32 -58 30 -68C28 -84 18 -93 4 -94Z"
      fill={ink}
    />
    <Path
      d="M-12 -61C-9 -63.500 -5 -63.500 -2 -61.500M8 -61.500C11 -63.500 15 -63 17 -60.500"
      {...line}
    />
    <Path
      d="M-11 -53C-9 -49.500 -4 -49 -1 -51.500M9 -51.500C11 -49 15 -49.500 17 -53"
      {...line}
      strokeWidth={2.2}
    />
    <Path d="M4.500 -50C6.500 -46 7 -43.500 3.500 -42.500" {...line} strokeWidth={1.3} />
    <Path d="M-3 -34C1 -30.500 7 -31 10 -35" {...line} strokeWidth={1.8} />
  </>
);

/** An arm or finger. The same line is drawn twice, and the wider one below becomes the outline. */
const Limb = ({ d, width }: { d: string; width: number }) => (
  <>
    <Path d={d} {...line} strokeWidth={width + 2.6} />
    <Path d={d} {...line} stroke={skin} strokeWidth={width} />
  </>
);

/** The arm that lies on the table, with the hand over the table's edge. */
const RestingArm = () => (
  <>
    <Limb d="M-64 62C-70 76 -70 92 -58 96C-40 101 -22 99 -4 98" width={15} />
    <Limb
      d="M-4 98C4 98 9 101 11 108M-3 100C3 102 5 105 6 111M-5 101C0 104 1 107 1 112"
      width={5}
    />
    <Path
      d="M-52 13C-66 20 -72 42 -76 68C-70 73 -58 74 -50 70C-48 52 -44 38 -38 28Z"
      fill={cloth}
    />
    <Path d="M-76 68C-70 73 -58 74 -50 70C-49 56 -46 46 -42 36" {...line} />
  </>
);

/** The arm that holds the small phone in front of the large one. */
const ReadingArm = () => (
  <>
    <Limb d="M60 60C60 78 62 92 69 93C76 92 82 44 86 14" width={13} />
    <Path d="M52 13C66 20 71 42 75 66C69 72 58 73 50 69C48 52 46 38 40 28Z" fill={cloth} />
    <Path d="M75 66C69 72 58 73 50 69C49 56 47 46 44 36" {...line} />
    <G transform="translate(86 -4) rotate(14)">
      <Limb d="M0 12V18" width={15} />
      <Rect
        x={-10}
        y={-24}
        width={21}
        height={40}
        rx={4}
        fill={cloth}
        stroke={ink}
        strokeWidth={1.6}
      />
      <Circle cx={-4} cy={-17.5} r={2} fill={ink} />
      <Limb d="M12 -4H4M12.500 2.500H3M12 9H4" width={4.6} />
      <Limb d="M-8 17C-12 12 -12.500 6 -10.500 0" width={4.6} />
    </G>
  </>
);
