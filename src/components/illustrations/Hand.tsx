import type { ReactNode } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import type { Skin } from './palette';

interface HandProps {
  skin: Skin;
  x: number;
  y: number;
  /** In degrees; the wrist points down at 0. */
  turn?: number;
  scale?: number;
}

const place = ({ x, y, turn = 0, scale = 1 }: HandProps) =>
  `translate(${x} ${y}) rotate(${turn}) scale(${scale})`;

/** A closed hand with its thumb up; the wrist is at 0, 0. */
export const ThumbUp = (props: HandProps) => (
  <G transform={place(props)}>
    <Path
      d="M-12 6V-6C-16 -12 -17 -22 -14 -30C-11 -37 -8 -42 -7 -50C-6 -58 -5 -64 0 -64C7 -64 9 -55 7 -46L5 -37H14V-6L11 0V6Z"
      fill={props.skin.base}
    />
    <Fingers skin={props.skin} />
  </G>
);

/** A raised closed hand, its thumb across the fingers; the wrist is at 0, 0. */
export const Fist = (props: HandProps) => (
  <G transform={place(props)}>
    <Path
      d="M-11 6V-2C-13 -8 -18 -12 -18.5 -22V-32H18V-20C18 -10 12 -6 11 0V6Z"
      fill={props.skin.base}
    />
    {[0, 1, 2, 3].map((finger) => (
      <Rect
        key={finger}
        x={-18.5 + finger * 9.1}
        y={[-37, -40.5, -41, -39][finger]}
        width={9.6}
        height={22}
        rx={4.8}
        fill={props.skin.base}
      />
    ))}
    <G fill="none" stroke={props.skin.shade} strokeWidth={1.6} strokeLinecap="round">
      <Path d="M-9.2 -34V-24M0 -36V-24M9.1 -36V-25" />
      <Path d="M16 -17C8 -24 0 -25 -7 -22C-11 -20 -10 -14 -6 -13C0 -13 4 -12 8 -7" />
    </G>
  </G>
);

/** A hand with a pen, which lies across its fingers; the wrist is at 0, 0. */
export const WritingHand = ({ children, ...props }: HandProps & { children: ReactNode }) => (
  <G transform={place(props)}>
    <Path
      d="M-11 6V-2C-14 -8 -17 -14 -16 -23C-15 -33 -6 -37 2 -36C12 -35 17 -28 16 -18C15 -10 12 -6 11 0V6Z"
      fill={props.skin.base}
    />
    {children}
    <G fill="none" strokeLinecap="round">
      <Path
        d="M-8 -26L-3 -43M1 -26L7 -45M12 -16L15 -38"
        stroke={props.skin.base}
        strokeWidth={9.5}
      />
      <Path d="M-2 -28L2 -42M8 -20L11 -38" stroke={props.skin.shade} strokeWidth={1.6} />
    </G>
  </G>
);

/** The fingers that close over what the hand holds; drawn after the thing itself. */
export const Fingers = ({ skin }: { skin: Skin }) => (
  <>
    {[0, 1, 2, 3].map((finger) => (
      <Rect
        key={finger}
        x={[-5, -6, -5, -3][finger]}
        y={-36 + finger * 9}
        width={[23, 25, 23, 19][finger]}
        height={9.5}
        rx={4.75}
        fill={skin.base}
      />
    ))}
    <Path
      d="M-3 -26.7H14M-3 -17.7H14M-2 -8.7H12"
      stroke={skin.shade}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
  </>
);

/** A hand that touches something with its first finger; the wrist is at 0, 0. */
export const PointingHand = (props: HandProps) => (
  <G transform={place(props)}>
    <Path
      d="M-14 30V-6C-24 -14 -30 -26 -25 -31C-20 -35 -14 -26 -8 -24V-71C-8 -80 6 -80 6 -71V-30H34C34 -16 22 -6 17 4V30Z"
      fill={props.skin.base}
    />
    {[0, 1, 2].map((finger) => (
      <Rect
        key={finger}
        x={5.5 + finger * 9.5}
        y={[-46, -43, -38][finger]}
        width={10}
        height={26}
        rx={5}
        fill={props.skin.base}
      />
    ))}
    <Path
      d="M5.8 -40V-26M15.2 -39V-27M24.8 -36V-26M-8 -24C-4 -21 -2 -17 -2 -12"
      fill="none"
      stroke={props.skin.shade}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
  </G>
);
