/*
 * Draws a woman in layers on two orange arches: body, lower collar, head, upper collar, and last
 * the forearms with what she holds. Body, collars and head share an origin at 195, 182, while
 * sleeves are drawn in canvas coordinates and hands around their own wrist. Moving the body
 * therefore leaves the forearms where they are, and both must be adjusted together. In each hand
 * the card or phone lies between two layers of skin, so that the fingers close over it.
 */
import { memo, type ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { Face } from './Person';
import { green, lime, orange, skins, teal, white } from './palette';
import { BenefitCard, Mark, Phone, TextLines } from './Things';

const blond = { base: '#FFC94D', shade: '#E9A325', light: '#FFDF8C' };
/**
 * `Face` and both hands read this one constant, so that their tones can't drift apart.
 */
const skin = skins.fair;

/**
 * A woman with short blond hair shows the app on her phone and her benefit card. The picture is as wide
 * as the screen. Its lower third may be covered.
 */
export const VornaWoman = memo(function VornaWoman(props: IllustrationProps) {
  // Both arches span the full width of 390, so their radii must stay above 195, or SVG enlarges
  // them. The outer one peaks near y 65 and the inner one near 87, which leaves a darker band that
  // widens to 45 at the sides. The wrists, at 284 and 296, are above the lower third, which starts
  // near 337.
  return (
    <Illustration canvas={[390, 506]} {...props}>
      <Path d="M0 169A235 235 0 0 1 390 169V506H0Z" fill={orange.shade} />
      <Path d="M0 214A213 213 0 0 1 390 214V506H0Z" fill={orange.base} />
      <G transform="translate(195 182)">
        <Body />
        <G transform="translate(0 5)">
          <Collar color={green.shade} />
        </G>
        <G transform="scale(1.5)">
          <Face skin={skin} hair={blond.shade} mouth="laugh" tilt={-4} lashes behind={<BackHair />}>
            <Hair />
          </Face>
        </G>
        <Collar color={green.base} />
      </G>
      <Forearm
        wrist="translate(80 284) rotate(-6)"
        hand={<CardHand />}
        sleeve="M61 304C50 332 42 360 46 385C49 403 64 412 80 408C96 404 101 386 102 366C104 342 105 318 103 300Z"
        fold="M102 350C94 366 80 376 62 380C82 384 98 376 102 364Z"
      />
      <Forearm
        wrist="translate(322 296) rotate(6)"
        hand={<PhoneHand />}
        sleeve="M341 314C350 342 355 366 351 389C347 407 331 415 314 411C299 407 294 389 293 369C292 346 294 330 298 310Z"
        fold="M293 354C300 370 314 380 332 384C312 388 297 380 293 368Z"
      />
    </Illustration>
  );
});

/**
 * Handed to `Face` as `behind`, in the darker tone that sets it off from `Hair`. The raised edge
 * at y -20, between x -12 and 12, keeps the middle free for the neck.
 */
const BackHair = () => (
  <Path
    d="M4 -112C36 -113 47 -90 45 -62C44 -44 47 -30 36 -18C30 -11 18 -14 12 -20H-12C-18 -14 -30 -10 -38 -18C-44 -32 -44 -44 -44 -62C-46 -90 -30 -111 4 -112Z"
    fill={blond.shade}
  />
);

/**
 * The order matters: the shadow on the forehead comes first, so the hair covers its upper part,
 * and the light strand and the parting lie on top. All of it is enlarged by 1.5, so the parting's
 * stroke of 1.6 becomes 2.4, the same as the seams of the jacket.
 */
const Hair = () => (
  <>
    <Path d="M-27 -60C-22 -70 -2 -68 14 -88V-94H-20L-28 -70Z" fill={skin.shade} />
    <Path
      d="M10 -112C-24 -117 -46 -94 -45 -62C-44.5 -46 -48 -32 -39 -17C-31 -22 -26 -34 -26 -48C-26 -60 -24 -67 -20 -72C-6 -75 6 -80 13 -91C14 -86 18 -82 22 -76C25 -72 26 -67 27 -62C34 -62 38 -54 39 -44C44 -48 47 -60 46 -70C44 -96 32 -112 10 -112Z"
      fill={blond.base}
    />
    <Path
      d="M13 -96C0 -81 -30 -84 -35 -56C-37 -40 -34 -30 -39 -17C-48 -32 -42 -44 -42 -60C-39 -88 -10 -86 13 -96Z"
      fill={blond.light}
    />
    <Path
      d="M13 -97C28 -92 36 -82 37 -62"
      fill="none"
      stroke={blond.shade}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
    <Circle cx={28.5} cy={-44.5} r={2.6} fill={white} />
  </>
);

/**
 * The jacket is painted over the teal part and reaches y 248, while the teal starts at 244; this
 * overlap prevents a gap at the waist. The teal ends at 326, which is 508 on the canvas, just
 * below its edge. The upper arms end near y 210, where the sleeves of `Forearm` hide their ends.
 */
const Body = () => (
  <>
    <Path d="M-64 244C-72 270 -82 296 -84 326H84C82 296 72 270 64 244Z" fill={teal.base} />
    <Path d="M64 244C72 270 82 296 84 326H52C54 296 46 270 36 244Z" fill={teal.shade} />
    <Path
      d="M-30 -4C-44 8 -64 12 -80 22C-92 32 -96 50 -102 76L-136 196C-138 216 -112 224 -102 210L-68 130C-62 170 -64 200 -68 226C-70 236 -70 244 -66 248H66C70 244 70 236 68 226C64 200 62 170 68 130L102 210C112 224 138 216 136 196L102 76C96 50 92 32 80 22C64 12 44 8 30 -4Z"
      fill={green.base}
    />
    <Path
      d="M68 130C62 170 64 200 68 226C70 236 70 244 66 248H30C52 236 50 180 68 130Z"
      fill={green.shade}
    />
    <Path d="M-98 84C-78 112 -78 140 -84 167L-102 211L-112 216Z" fill={green.shade} />
    <Path d="M112 108C88 124 78 140 84 167L102 211L112 218Z" fill={green.shade} />
    <Path d="M0 52V248" stroke={green.shade} strokeWidth={2.4} />
    {[92, 144, 196].map((y) => (
      <Circle key={y} cx={-7} cy={y} r={3} fill={green.shade} />
    ))}
  </>
);

/**
 * Drawn twice: the darker one, 5 lower, shows as a shadow below the lighter one. The head is
 * painted between them, so the lighter collar overlaps it. Both halves mirror each other around x
 * 0 and meet at 0, 58.
 */
const Collar = ({ color }: { color: string }) => (
  <Path
    d="M18 -16C29 -11 38 -3 44 7L37 46C24 44 10 48 0 58C-10 48 -24 44 -37 46L-44 7C-38 -3 -29 -11 -18 -16C-17 10 -10 36 0 58C10 36 17 10 18 -16Z"
    fill={color}
  />
);

/**
 * Two coordinate systems meet here: `sleeve` and `fold` are paths on the canvas, while `hand` is
 * placed by `wrist`. A new `wrist` alone moves the hand and the cuff, but not the sleeve.
 */
interface ForearmProps {
  /** Where the hand is, and how it is turned. */
  wrist: string;
  /**
   * A drawing with its wrist at 0, 0 and its fingers towards negative y. It has to reach below y
   * 5, where the cuff starts; both hands here end at 24.
   */
  hand: ReactNode;
  sleeve: string;
  /**
   * Painted on the sleeve in the darker tone, so it should stay within the sleeve's outline.
   */
  fold: string;
}

/**
 * `wrist` is applied twice because the sleeve belongs between hand and cuff: it covers the end of
 * the hand, and the cuff then covers the seam. For the card hand the cuff spans about y 289 to
 * 305, across the sleeve's upper edge near 300.
 */
const Forearm = ({ wrist, hand, sleeve, fold }: ForearmProps) => (
  <>
    <G transform={wrist}>{hand}</G>
    <Path d={sleeve} fill={green.base} />
    <Path d={fold} fill={green.shade} />
    <G transform={wrist}>
      <Rect x={-21} y={5} width={42} height={16} rx={4} fill={green.base} />
      <Path d="M-20 21H20" stroke={green.shade} strokeWidth={2.4} strokeLinecap="round" />
    </G>
  </>
);

/** Her right hand; the wrist is at 0, 0. */
const CardHand = () => (
  <>
    <Path
      d="M-13 24V4C-14 -8 -21 -18 -22 -34C-22 -46 -21 -56 -19 -70H19C22 -52 27 -42 25 -30C22 -14 14 -8 13 4V24Z"
      fill={skin.base}
    />
    <Path
      d="M-12 -50V-40M-2 -50V-38"
      fill="none"
      stroke={skin.shade}
      strokeWidth={2}
      strokeLinecap="round"
    />
    <G transform="rotate(-5) translate(-54 -116)">
      <BenefitCard />
    </G>
    <Path
      d="M25 -30C29 -46 25 -62 17 -74C12 -81 2 -77 5 -68C9 -56 7 -48 0 -36C6 -20 20 -16 25 -30Z"
      fill={skin.base}
    />
    <Path
      d="M6 -47C3 -38 -4 -34 -4 -24C-4 -17 -1 -13 3 -9"
      fill="none"
      stroke={skin.shade}
      strokeWidth={2}
      strokeLinecap="round"
    />
  </>
);

/** Her left hand; the wrist is at 0, 0. */
const PhoneHand = () => (
  <>
    <Path
      d="M-13 24V6C-14 -4 -30 -8 -36 -24L-30 -40H34L37 -24C34 -8 14 -4 13 6V24Z"
      fill={skin.base}
    />
    <G transform="translate(-33 -148) scale(0.67)">
      <Phone>
        <Rect y={0} width={88} height={70} rx={12} fill={teal.base} />
        <G transform="translate(30 26)">
          <Mark color={lime} />
        </G>
        <TextLines x={12} y={84} widths={[64, 44]} gap={13} />
        <Rect x={12} y={116} width={30} height={30} rx={8} fill={orange.pale} />
        <Rect x={47} y={116} width={30} height={30} rx={8} fill={green.pale} />
        <Rect x={12} y={156} width={65} height={18} rx={9} fill={lime} />
      </Phone>
    </G>
    <Path
      d="M-36 -20C-46 -32 -47 -46 -43 -58C-41 -66 -39 -72 -35 -78C-31 -84 -21 -81 -22 -73C-23 -66 -27 -58 -27 -48C-27 -36 -28 -24 -33 -16Z"
      fill={skin.base}
    />
    {[0, 1, 2, 3].map((finger) => (
      <Rect
        key={finger}
        x={[21, 20, 21, 24][finger]}
        y={-92 + finger * 13}
        width={[19, 21, 20, 16][finger]}
        height={13.4}
        rx={6.7}
        fill={skin.base}
      />
    ))}
    <Path
      d="M27 -79H36M26 -66H37M28 -53H37"
      stroke={skin.shade}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
  </>
);
