/*
 * Draws the picture's shapes as a bare fragment, so it needs an `Svg` around it whose units are
 * those of the numbers here. Later shapes cover earlier ones: the pale circles lie at the back,
 * the clipped group with phone, bricks, windows and reader comes next, and the two-coloured disc
 * is drawn last, outside the clip. The constants and helpers below the component are read when it
 * renders, by which time the module has loaded.
 */
import { useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { MockUp } from './MockUp';
import { Reader } from './Reader';

/** A woman with her phone, beside a large phone that shows the app. It reaches from 29, 155 to 338, 430. */
export const Scene = () => {
  // React's ids can contain characters such as colons, which can break a `url(#…)` reference.
  // `:r1:` becomes `scene-r1`. The unique part keeps two scenes on one web page from using each
  // other's clip path.
  const id = `scene-${useId().replace(/\W/g, '')}`;
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Rect x={47} y={155} width={303} height={303} />
        </ClipPath>
      </Defs>
      <Circle cx={190} cy={272} r={111.5} fill={pale} />
      <Circle cx={98.5} cy={268} r={69.5} fill={pale} />
      <Circle cx={294.5} cy={262} r={43.5} fill={pale} />
      <G clipPath={`url(#${id})`}>
        <Path
          d="M60 428C48 396 66 362 100 362C112 334 156 328 176 350C204 336 240 350 246 378C284 372 306 398 300 428Z"
          fill="#8AACAA"
        />
        <G transform="translate(191 182)">
          <MockUp />
        </G>
        <Path d={bricks} fill="none" stroke={pale} strokeWidth={1.2} />
        <Window x={50} y={176} width={58} height={58} />
        <Window x={50} y={241} width={26} height={26} />
        <Window x={82} y={241} width={26} height={26} />
        <Window x={50} y={274} width={58} height={34} />
        <Path d="M47 428.500H338" stroke="#263238" strokeWidth={1} />
        <G transform="translate(121 324)">
          <Reader />
        </G>
        <Sparkle x={60} y={165} size={7} />
        <Sparkle x={313} y={214} size={13} />
      </G>
      <Circle cx={46} cy={352} r={17} fill="#F37021" />
      <Path d="M46 335a17 17 0 0 1 0 34c-6-4-9-10-9-17s3-13 9-17Z" fill="#003532" />
    </>
  );
};

const pale = '#E6EDED';

/**
 * Starts with an absolute `M`, so several bricks can be joined into one path. `brick(130, 184)`
 * gives `M130 184h11v5h-11z`, a closed box of 11 by 5.
 */
const brick = (x: number, y: number) => `M${x} ${y}h11v5h-11z`;

const bricks = [
  brick(130, 184),
  brick(136, 192),
  brick(148, 192),
  brick(130, 200),
  brick(184, 362),
  brick(178, 370),
  brick(190, 370),
  brick(300, 330),
  brick(306, 338),
  brick(318, 338),
].join('');

/**
 * The frame is 4 units thick on each side, so `width` and `height` must be above 8. The reflection
 * scales with the height: at 58 its lower edge starts at y 36.5, and its upper edge runs from x
 * 36.5 for 12.76 units.
 */
const Window = ({ x, y, width, height }: Record<'x' | 'y' | 'width' | 'height', number>) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d={`M${width} 0l4 3v${height}l-4-3z`} fill="#8AACAA" />
    <Rect width={width} height={height} fill="#548684" />
    <Rect x={4} y={4} width={width - 8} height={height - 8} fill="#FFFFFF" />
    <Path
      d={`M4 ${height - 4 - (height - 8) * 0.35}L${4 + (height - 8) * 0.65} 4h${height * 0.22}L4 ${height - 4}z`}
      fill={pale}
    />
  </G>
);

/**
 * The dark star is drawn first and shifted by a fifth of the size, so that it looks like a shadow.
 * At size 13 the shift is 2.6.
 */
const Sparkle = ({ x, y, size }: Record<'x' | 'y' | 'size', number>) => (
  <>
    <Path
      transform={`translate(${x + size * 0.2} ${y + size * 0.2}) scale(${size})`}
      d={star}
      fill="#003532"
    />
    <Path transform={`translate(${x} ${y}) scale(${size})`} d={star} fill="#F37021" />
  </>
);

/**
 * Reaches 1 unit from its centre at 0, 0. So `size` is half the sparkle's width, and `x` and `y`
 * are its middle.
 */
const star = 'M0-1C.1-.3.3-.1 1 0 .3.1.1.3 0 1-.1.3-.3.1-1 0-.3-.1-.1-.3 0-1Z';
