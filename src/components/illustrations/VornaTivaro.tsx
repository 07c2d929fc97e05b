/*
 * Draws one figure for two pictures: `Woman` keeps the coordinates of the large banner, and the
 * small picture shrinks her. She is built from back to front, with both arms first so that the
 * torso covers their shoulder ends, then the clothes, then the head with its hair. The colours of
 * skin and hair are shared constants, which keeps arms, torso and face alike.
 */
import { memo } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { Face } from './Person';
import { green, ink, lime, orange, skins, teal } from './palette';

const skin = skins.brown;
const hair = { base: '#3A241B', light: '#5B3A2B' };

/** The health incentive's banner: a woman trains with dumbbells. */
export const BannerVornaTivaro = memo(function BannerVornaTivaro(props: IllustrationProps) {
  // The figure is used unscaled here: her middle is at x 188 and her clothes end at y 320, the
  // canvas's lower edge.
  return (
    <Illustration canvas={[375, 320]} {...props}>
      <Rect width={375} height={320} fill={green.pale} />
      <Circle cx={188} cy={190} r={158} fill={green.base} />
      <Circle cx={188} cy={190} r={128} fill={lime} />
      <Woman />
    </Illustration>
  );
});

/** The same woman, small, for the invitation to the programme. */
export const TumbVornaTivaro = memo(function TumbVornaTivaro(props: IllustrationProps) {
  // The shift follows from the scale: her middle lands at 188 × 0.29 - 10.5, about 44, half of 88.
  // Her lower edge lands at 320 × 0.29 - 3, about 90, just past the canvas, so no strip of
  // background shows below her.
  return (
    <Illustration canvas={[88, 88]} {...props}>
      <Rect width={88} height={88} fill={lime} />
      <G transform="translate(-10.5 -3) scale(0.29)">
        <Woman />
      </G>
    </Illustration>
  );
});

/**
 * The second arm is the first one mirrored: x becomes 376 - x, so the elbow at 70 reappears at
 * 306. The 376 is twice her middle, 188, and has to change with it.
 */
const Woman = () => (
  <>
    <Arm />
    <G transform="translate(376 0) scale(-1 1)">
      <Arm />
    </G>
    <Path
      d="M188 204C152 206 122 212 110 232C120 262 122 292 120 320H256C254 292 256 262 266 232C254 212 224 206 188 204Z"
      fill={skin.base}
    />
    <Path
      d="M146 207C146 236 130 250 119 254C122 276 122 298 120 320H256C254 298 254 276 257 254C246 250 230 236 230 207L216 205C212 236 164 236 160 205Z"
      fill={orange.base}
    />
    <Path d="M120 300H256V320H120Z" fill={teal.base} />
    <G transform="translate(188 206) scale(1.16)">
      <Face skin={skin} hair={hair.base} mouth="laugh" lashes tilt={3} behind={<BackHair />}>
        <Path
          d="M-29 -62C-31 -108 31 -108 29 -62C24 -78 12 -84 -2 -84C-16 -83 -25 -75 -29 -62Z"
          fill={hair.base}
        />
        <Path
          d="M-24 -78C-14 -94 10 -97 22 -82"
          fill="none"
          stroke={hair.light}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <Path
          d="M-29.5 -72C-14 -79 14 -79 29.5 -72V-66C14 -73 -14 -73 -29.5 -66Z"
          fill={teal.base}
        />
      </Face>
    </G>
  </>
);

/**
 * Goes to `Face` as `behind`, apart from the front hair. The bun's top is at -102 - 17 = -119,
 * well above the rest of the hair, so it stays visible.
 */
const BackHair = () => (
  <>
    <Circle cx={10} cy={-102} r={17} fill={hair.base} />
    <Path d="M-30 -60C-32 -106 32 -106 30 -60L26 -40H-26Z" fill={hair.base} />
  </>
);

/** A bent arm with the dumbbell beside the head. */
const Arm = () => (
  <>
    <Path
      d="M128 236L70 214L82 128"
      fill="none"
      stroke={skin.base}
      strokeWidth={34}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M87 204L98 222" stroke={skin.shade} strokeWidth={3} strokeLinecap="round" />
    <Rect x={44} y={102} width={80} height={9} rx={4.5} fill={ink} />
    <Rect x={38} y={84} width={15} height={45} rx={6} fill={teal.base} />
    <Rect x={115} y={84} width={15} height={45} rx={6} fill={teal.base} />
    <Rect x={62} y={90} width={42} height={34} rx={14} fill={skin.base} />
    <Path
      d="M73 96V112M83 96V113M93 96V112"
      stroke={skin.shade}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </>
);
