/*
 * Puts together the people of the family from a shared face and torso, which get their colours as
 * properties. Hair and other things on the head go inside `Face`, in coordinates that count
 * upwards from the neck as negative y. `Torso` follows the face and is painted over it; what lies
 * on the clothes must come later still, as the father's badge does.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Face, Torso } from './Person';
import { green, grey, ink, lime, orange, purple, skins, sun, teal, white } from './palette';

// People of one family; the base of each neck is at 0, 0.

/** With the company's badge. */
export const Father = () => (
  <>
    <Face skin={skins.tan} hair={ink} tilt={-2}>
      <Path d={shortHair} fill={ink} />
      <Path
        d="M-23 -40C-22 -36 -21 -33.6 -20 -32C-14 -22 -7 -17 0 -17C7 -17 14 -22 20 -32C21 -33.6 22 -36 23 -40C20 -32 14 -40 0 -40C-14 -40 -20 -32 -23 -40Z"
        fill={ink}
        opacity={0.16}
      />
    </Face>
    <Torso cloth={teal} trim={white} neckline="shirt" skin={skins.tan} />
    <Path d="M-24 18L0 54L24 18" fill="none" stroke={lime} strokeWidth={4} strokeLinejoin="round" />
    <Rect x={-16} y={52} width={32} height={40} rx={5} fill={white} />
    <Circle cx={0} cy={66} r={6.5} fill={grey.base} />
    <Path d="M-8 81H8" stroke={grey.light} strokeWidth={4} strokeLinecap="round" />
  </>
);

/**
 * The hair has two parts: the circles given as `behind` and the fringe among the children. The bun
 * reaches down to y = -93 and the large circle up to -103, so they overlap and leave no gap.
 */
export const Mother = () => (
  <>
    <Face
      skin={skins.brown}
      hair={ink}
      tilt={4}
      lashes
      behind={
        <G fill={ink}>
          <Circle cx={0} cy={-110} r={17} />
          <Circle cx={0} cy={-70} r={33} />
        </G>
      }
    >
      <Path
        d="M-28 -58C-36 -104 36 -104 28 -58C26 -70 20 -79 8 -80C0 -85 -8 -84 -14 -79C-22 -77 -26 -70 -28 -58Z"
        fill={ink}
      />
      <Circle cx={-29} cy={-43} r={3.6} fill={sun} />
      <Circle cx={29} cy={-43} r={3.6} fill={sun} />
    </Face>
    <Torso cloth={orange} trim={orange.shade} skin={skins.brown} />
  </>
);

/**
 * The hair colour is given twice, to `Face` and to the path, and both must stay the same.
 */
export const Child = () => (
  <>
    <Face skin={skins.tan} hair="#4D2414" mouth="laugh" tilt={-4}>
      <Path d={shortHair} fill="#4D2414" />
    </Face>
    <Torso cloth={purple} trim={green.base} skin={skins.tan} />
  </>
);

/**
 * Father and child share this closed outline and each fill it with their own hair colour, so a new
 * shape changes both. It can stand below them because it is read when they are drawn, after the
 * module has loaded.
 */
const shortHair =
  'M-29 -56C-32 -66 -34 -78 -32 -88C-29 -106 -12 -112 4 -109C22 -113 34 -101 33 -84C33 -74 31 -65 29 -56C26 -62 25 -72 21 -79C8 -75 -8 -77 -19 -85C-24 -77 -25 -66 -29 -56Z';
