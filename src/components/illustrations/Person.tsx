import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { ink, type Skin, white } from './palette';

interface FaceProps {
  skin: Skin;
  hair: string;
  /** Drawn behind the head, such as long hair. */
  behind?: ReactNode;
  /** Drawn over the forehead: fringe, glasses, beard. */
  children?: ReactNode;
  mouth?: 'smile' | 'laugh' | 'unsure';
  /** Turns the head, in degrees. */
  tilt?: number;
  /** False under hair that covers them. */
  ears?: boolean;
}

/** Neck and head; the base of the neck lies at 0, 0. */
export const Face = ({
  skin,
  hair,
  behind,
  children,
  mouth = 'smile',
  tilt = 0,
  ears = true,
}: FaceProps) => (
  <>
    <G transform={`rotate(${tilt} 0 -30)`}>{behind}</G>
    <Path d="M-14 -36H14V12H-14Z" fill={skin.base} />
    <Path d="M-14 -24C-6 -13 8 -13 14 -22V-9C6 -2 -7 -3 -14 -11Z" fill={skin.shade} />
    <G transform={`rotate(${tilt} 0 -30)`}>
      {ears && (
        <>
          <Circle cx={-29} cy={-56} r={7} fill={skin.base} />
          <Circle cx={29} cy={-56} r={7} fill={skin.base} />
        </>
      )}
      <Path
        d="M-29 -72C-29 -100 29 -100 29 -72V-54C29 -33 15 -20 0 -20C-15 -20 -29 -33 -29 -54Z"
        fill={skin.base}
      />
      <Circle cx={-18} cy={-46} r={5.5} fill="#F0603C" opacity={0.22} />
      <Circle cx={18} cy={-46} r={5.5} fill="#F0603C" opacity={0.22} />
      <Ellipse cx={-11} cy={-57} rx={2.8} ry={3.3} fill={ink} />
      <Ellipse cx={11} cy={-57} rx={2.8} ry={3.3} fill={ink} />
      <G fill="none" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M-17 -66Q-12 -70 -7 -67M7 -67Q12 -70 17 -66" stroke={hair} />
        <Path d="M0 -56Q5 -48 -1 -47" stroke={skin.shade} />
        {mouth !== 'laugh' && <Path d={mouths[mouth]} stroke={skin.line} />}
      </G>
      {mouth === 'laugh' && (
        <>
          <Path d={mouths.laugh} fill={skin.line} />
          <Path d="M-8 -40H8L7 -37H-7Z" fill={white} />
        </>
      )}
      {children}
    </G>
  </>
);

const mouths = {
  smile: 'M-8 -38Q0 -30 8 -38',
  laugh: 'M-10 -40H10C9 -28 -9 -28 -10 -40Z',
  unsure: 'M-7 -35Q-2 -39 2 -36T8 -37',
};

interface TorsoProps {
  color: string;
  /** The collar's line; a lighter or darker tone of the garment. */
  trim: string;
  neckline?: 'round' | 'shirt';
  skin: Skin;
}

/** Shoulders and chest below the neck at 0, 0. */
export const Torso = ({ color, trim, neckline = 'round', skin }: TorsoProps) => (
  <>
    <Path
      d="M-20 -4C-34 4 -58 6 -69 24C-80 44 -82 92 -84 132H84C82 92 80 44 69 24C58 6 34 4 20 -4Z"
      fill={color}
    />
    {neckline === 'round' ? (
      <>
        <Path d="M-20 -5C-18 20 18 20 20 -5Z" fill={skin.base} />
        <Path
          d="M-20 -5C-18 20 18 20 20 -5"
          fill="none"
          stroke={trim}
          strokeWidth={4}
          strokeLinecap="round"
        />
      </>
    ) : (
      <>
        <Path d="M-17 -6L0 26L17 -6Z" fill={skin.base} />
        <Path d="M-17 -10L-27 0L-15 24L0 24Z" fill={trim} />
        <Path d="M17 -10L27 0L15 24L0 24Z" fill={trim} />
      </>
    )}
  </>
);

interface ArmProps {
  /** From the shoulder over the elbow to the wrist. */
  d: string;
  color: string;
  width?: number;
  /** A darker tone that sets the arm off from the chest behind it. */
  edge?: string;
}

/** A sleeve, or a bare arm in the colour of the skin. */
export const Arm = ({ d, color, width = 31, edge }: ArmProps) => (
  <G fill="none" strokeLinecap="round" strokeLinejoin="round">
    {edge && <Path d={d} stroke={edge} strokeWidth={width + 6} />}
    <Path d={d} stroke={color} strokeWidth={width} />
  </G>
);

/** A fold in a garment. */
export const Crease = ({ d, color }: { d: string; color: string }) => (
  <Path d={d} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
);
