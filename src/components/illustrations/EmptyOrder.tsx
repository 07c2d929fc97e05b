/*
 * Offers one bag in two settings, on a disc and alone, so a change to the bag shows in both. The
 * bag is drawn for a canvas of 139 by 141 with its middle at x = 69. On the disc it is scaled and
 * moved: 16 + 69 × 0.87 is about 76, close to the disc's centre at 76.5.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { grey } from './palette';

/** An empty shopping bag with a sad face, on a light disc. */
export const EmptyOrder = (props: IllustrationProps) => (
  <Illustration canvas={[153, 153]} {...props}>
    <Circle cx={76.5} cy={76.5} r={76.5} fill="#EFEFEF" />
    <G transform="translate(16 10) scale(0.87)">
      <Bag />
    </G>
  </Illustration>
);

/** The bag alone. */
export const EmptyOrderUser = (props: IllustrationProps) => (
  <Illustration canvas={[139, 141]} {...props}>
    <Bag />
  </Illustration>
);

/**
 * The handle comes first because its ends reach y = 46, below the bag's upper edge at 42, and the
 * bag must cover them.
 */
const Bag = () => (
  <>
    <Path
      d="M48 46V34a21 21 0 0 1 42 0v12"
      fill="none"
      stroke={grey.base}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path d="M26 42H112L120 128a6 6 0 0 1-6 6H24a6 6 0 0 1-6-6Z" fill={grey.light} />
    <Path d="M26 42H112L113.500 58H24.500Z" fill={grey.pale} />
    <Ellipse cx={54} cy={86} rx={4} ry={5} fill={grey.shade} />
    <Ellipse cx={84} cy={86} rx={4} ry={5} fill={grey.shade} />
    <Path
      d="M56 110Q69 99 82 110"
      fill="none"
      stroke={grey.shade}
      strokeWidth={4}
      strokeLinecap="round"
    />
  </>
);
