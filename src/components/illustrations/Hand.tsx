import { G, Path, Rect } from 'react-native-svg';
import type { Skin } from './palette';

interface HandProps {
  skin: Skin;
  x: number;
  y: number;
  /** In degrees; the wrist points down at 0. */
  turn?: number;
  /** Mirrors the hand, for the other side of the body. */
  mirrored?: boolean;
  scale?: number;
}

const place = ({ x, y, turn = 0, mirrored, scale = 1 }: HandProps) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${mirrored ? -scale : scale} ${scale})`;

/** A closed hand with its thumb up; the wrist lies at 0, 0. */
export const ThumbUp = (props: HandProps) => (
  <G transform={place(props)}>
    <Path
      d="M-13 4V-24C-13 -34 -8 -38 -6 -46C-4 -56 -4 -62 2 -62C10 -62 11 -52 8 -40L7 -34L12 -30V4Z"
      fill={props.skin.base}
    />
    <Fingers skin={props.skin} />
  </G>
);

/** A closed hand seen from the side of its fingers, as it holds a stick, a strap or a cable. */
export const Fist = (props: HandProps) => (
  <G transform={place(props)}>
    <Rect x={-13} y={-36} width={26} height={40} rx={11} fill={props.skin.base} />
    <Fingers skin={props.skin} />
  </G>
);

/** The fingers that close over what the hand holds; drawn after the thing itself. */
export const Fingers = ({ skin }: { skin: Skin }) => (
  <>
    {[0, 1, 2, 3].map((finger) => (
      <Rect
        key={finger}
        x={-6 + (finger === 3 ? 1 : 0)}
        y={-35 + finger * 9}
        width={finger === 3 ? 21 : 24}
        height={9.5}
        rx={4.7}
        fill={skin.base}
        stroke={skin.shade}
        strokeWidth={1.6}
      />
    ))}
  </>
);

/** A hand that touches something with its first finger; the wrist lies at 0, 0. */
export const PointingHand = (props: HandProps) => (
  <G transform={place(props)}>
    <Path
      d="M-15 30V-14C-15 -26 -10 -30 -8 -36V-70C-8 -79 6 -79 6 -70V-36H14C20 -36 21 -30 20 -22C19 -10 15 -4 14 6V30Z"
      fill={props.skin.base}
    />
    {[0, 1, 2].map((finger) => (
      <Rect
        key={finger}
        x={4 + finger * 7}
        y={-41 + finger * 3}
        width={9}
        height={22}
        rx={4.5}
        fill={props.skin.base}
        stroke={props.skin.shade}
        strokeWidth={1.6}
      />
    ))}
    <Path
      d="M-15 -8C-24 -18 -26 -28 -19 -30C-13 -30 -10 -18 0 -16"
      fill={props.skin.base}
      stroke={props.skin.shade}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
  </G>
);
