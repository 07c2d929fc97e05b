/*
 * Supplies the body parts that the figures are assembled from, drawn around shared origins: the
 * base of the neck for head and torso, the wrist for the forearm. Callers paint the face first and
 * the torso after it, so the shoulders cover the lower neck and any long hair. The torso then
 * paints skin back into the collar opening. Hair behind the head and the head itself are separate
 * groups with the same rotation about 0, -30, because the upright neck is painted between them.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { ink, type Skin, white } from './palette';

/**
 * `behind` and `children` are drawn in head coordinates and turn with `tilt`, so callers must not
 * rotate them again.
 */
interface FaceProps {
  /**
   * `base` fills the head and neck, `shade` the shadow and nose, `line` the mouth.
   */
  skin: Skin;
  /** The colour of the eyebrows. */
  hair: string;
  /** Drawn behind the head, such as long hair. */
  behind?: ReactNode;
  /** Drawn over the forehead: fringe, glasses, beard. */
  children?: ReactNode;
  /**
   * Must be a key of the table below. `unsure` also slants the eyebrows.
   */
  mouth?: keyof typeof mouths;
  /** Turns the head, in degrees. */
  tilt?: number;
  /** False under hair that covers them. */
  ears?: boolean;
  /**
   * Adds a filled lash shape above both eyes.
   */
  lashes?: boolean;
}

/** Neck and head; the base of the neck is at 0, 0. */
export const Face = ({
  skin,
  hair,
  behind,
  children,
  mouth = 'smile',
  tilt = 0,
  ears = true,
  lashes = false,
}: FaceProps) => (
  <>
    <G transform={`rotate(${tilt} 0 -30)`}>{behind}</G>
    <Path
      d="M-12.5 -36H12.5V-10C13 -4 17 -1 22 1L0 36L-22 1C-17 -1 -13 -4 -12.5 -10Z"
      fill={skin.base}
    />
    <Path d="M-12.5 -26C-4 -16 8 -15 12.5 -24V-9C6 -3 -6 -5 -12.5 -15Z" fill={skin.shade} />
    <G transform={`rotate(${tilt} 0 -30)`}>
      {ears && (
        <>
          <Ellipse cx={-27.5} cy={-54} rx={5} ry={7} fill={skin.base} />
          <Ellipse cx={27.5} cy={-54} rx={5} ry={7} fill={skin.base} />
        </>
      )}
      <Path
        d="M-27 -68C-29 -100 29 -100 27 -68C27 -52 26 -42 20 -32C14 -22 7 -17 0 -17C-7 -17 -14 -22 -20 -32C-26 -42 -27 -52 -27 -68Z"
        fill={skin.base}
      />
      <Ellipse cx={-17.5} cy={-43} rx={5.5} ry={4.2} fill="#F0603C" opacity={0.2} />
      <Ellipse cx={17.5} cy={-43} rx={5.5} ry={4.2} fill="#F0603C" opacity={0.2} />
      <Eye hair={hair} lashes={lashes} worried={mouth === 'unsure'} />
      <G transform="scale(-1 1)">
        <Eye hair={hair} lashes={lashes} worried={mouth === 'unsure'} />
      </G>
      <Circle cx={-12} cy={-56} r={0.9} fill={white} />
      <Circle cx={10.4} cy={-56} r={0.9} fill={white} />
      <Path
        d="M-3.4 -44.6Q0 -41.8 3.4 -44.6"
        fill="none"
        stroke={skin.shade}
        strokeWidth={2.2}
        strokeLinecap="round"
      />
      {mouths[mouth](skin)}
      {children}
    </G>
  </>
);

/**
 * Draws the eye on the positive x side; the face mirrors it for the other. The white glints stay
 * outside the mirrored group, at -12 and 10.4 against eye centres of ±11.2, so both sit 0.8 to the
 * left. When `worried`, a turn of 14 degrees lifts the inner end of the brow and lowers the outer
 * one.
 */
const Eye = ({ hair, lashes, worried }: { hair: string; lashes: boolean; worried: boolean }) => (
  <>
    <Ellipse cx={11.2} cy={-54.4} rx={3} ry={3.8} fill={ink} />
    {lashes && (
      <Path
        d="M6.4 -55.2C7.4 -60.6 14 -61.4 18.4 -57.4C16.4 -56.8 15.2 -56.8 14.2 -57.2C11.6 -58.8 8.4 -58.2 6.4 -55.2Z"
        fill={ink}
      />
    )}
    <Path
      transform={worried ? 'rotate(14 12 -67)' : undefined}
      d="M5.2 -66.4C9.4 -69.4 15.6 -69.2 19.6 -64.8C15.4 -66.8 11 -66.9 6.4 -64.2C4.8 -63.4 3.8 -65.3 5.2 -66.4Z"
      fill={hair}
    />
  </>
);

/**
 * Takes the path now and the skin later, at render. It must stay above the table, which calls it
 * while the module loads.
 */
const line = (d: string) => (skin: Skin) => (
  <Path d={d} fill="none" stroke={skin.line} strokeWidth={2.3} strokeLinecap="round" />
);

/**
 * Each entry turns a skin into an element. A new key becomes a valid `mouth` value by itself,
 * since the prop's type is taken from here.
 */
const mouths = {
  smile: line('M-8 -34.5Q0 -28 8 -34.5'),
  // The white shape is smaller than the dark one (8.2 against 10.4 half-width), so a dark rim
  // remains around it.
  laugh: (skin: Skin) => (
    <>
      <Path
        d="M-10.4 -37C-5 -35.4 5 -35.4 10.4 -37C9.6 -29 5 -25.2 0 -25.2C-5 -25.2 -9.6 -29 -10.4 -37Z"
        fill={skin.line}
      />
      <Path
        d="M-8.2 -35C-4 -34 4 -34 8.2 -35C7.2 -30.6 4 -28.4 0 -28.4C-4 -28.4 -7.2 -30.6 -8.2 -35Z"
        fill={white}
      />
    </>
  ),
  unsure: line('M-7 -32Q-2 -36 2 -33T8 -34'),
};

/**
 * Shared by both necklines, which use `trim` differently: as a stroke along a round collar, or as
 * the fill of two shirt flaps.
 */
interface TorsoProps {
  /**
   * Pass the same cloth to the forearm so that the sleeve matches.
   */
  cloth: Cloth;
  /** The collar's colour. */
  trim: string;
  /**
   * Round by default; `shirt` opens in a point down to y 34.
   */
  neckline?: 'round' | 'shirt';
  /**
   * Fills the collar opening, so it should match the face.
   */
  skin: Skin;
}

/**
 * Any palette entry with these two tones fits; extra ones are ignored.
 */
interface Cloth {
  /**
   * Also fills the cuff when no cuff colour is given.
   */
  base: string;
  /**
   * Used for the folds beside the arms and the far side of the sleeve.
   */
  shade: string;
}

/** Shoulders, chest and upper arms below the neck at 0, 0. */
export const Torso = ({ cloth, trim, neckline = 'round', skin }: TorsoProps) => (
  <>
    <Path
      d="M-19 -4C-28 4 -44 7 -55 14C-67 22 -71 42 -75 64L-84 130H84L75 64C71 42 67 22 55 14C44 7 28 4 19 -4Z"
      fill={cloth.base}
    />
    <Path d="M48 50C48 76 54 102 62 130H36C46 104 42 76 48 50Z" fill={cloth.shade} />
    <Path d="M-48 50C-48 76 -54 102 -62 130H-57C-49 102 -45 76 -48 50Z" fill={cloth.shade} />
    {neckline === 'round' ? (
      <>
        <Path d="M-19 -5C-17 20 17 20 19 -5Z" fill={skin.base} />
        <Path
          d="M-19 -4C-17 19 17 19 19 -4"
          fill="none"
          stroke={trim}
          strokeWidth={4}
          strokeLinecap="round"
        />
      </>
    ) : (
      <>
        <Path d="M-18 -8C-15 10 -9 22 0 34C9 22 15 10 18 -8Z" fill={skin.base} />
        <Path
          d="M-13 -11C-20 -7 -25 -2 -29 5L-23 27C-14 25 -6 28 0 35C-7 22 -12 8 -13 -11Z"
          fill={trim}
        />
        <Path d="M13 -11C20 -7 25 -2 29 5L23 27C14 25 6 28 0 35C7 22 12 8 13 -11Z" fill={trim} />
      </>
    )}
  </>
);

/** A forearm raised beside the chest, on the left of the picture; the wrist is at 0, 0. */
export const RaisedForearm = ({ cloth, cuff }: { cloth: Cloth; cuff?: string }) => (
  <>
    <Path d="M12 2C29 14 34 40 35 96H10Z" fill={cloth.shade} />
    <Path d="M-15 2C-20 24 -27 52 -28 96H22C22 54 18 26 14 2Z" fill={cloth.base} />
    <Rect x={-16} y={-6} width={32} height={12} rx={3.5} fill={cuff ?? cloth.base} />
    {!cuff && <Path d="M-15 6H15" stroke={cloth.shade} strokeWidth={2} strokeLinecap="round" />}
  </>
);
