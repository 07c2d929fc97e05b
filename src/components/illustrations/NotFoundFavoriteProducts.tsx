import { Circle, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { grey, teal } from './palette';

/** A sad heart with closed eyes, on a light disc. */
export const NotFoundFavoriteProducts = (props: IllustrationProps) => (
  <Illustration canvas={[201, 181]} {...props}>
    <Circle cx={100.5} cy={90.5} r={90.5} fill="#DBDFE2" opacity={0.5} />
    <Path
      d="M100.5 150C62 121 40 99 40 73a31 31 0 0 1 60.5-9.500A31 31 0 0 1 161 73c0 26-22 48-60.500 77Z"
      fill={teal.shade}
    />
    <Path
      d="M70 78q7 7 14 0M117 78q7 7 14 0M88 108q12.500-11 25 0"
      fill="none"
      stroke={grey.base}
      strokeWidth={4}
      strokeLinecap="round"
    />
  </Illustration>
);
