/*
 * Draws a phone's screen from back to front inside a clip with rounded corners, then the frame. It
 * returns shapes without an `Svg` of their own, so the parent has to supply one and set the
 * position and scale. The words are ready-made paths in units eight times finer, hence the scale
 * of 0.125: 800 of their units span the screen's width.
 */
import { useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { screenWords } from './lettering';

const dark = '#375D0B';
/**
 * Fills 28 of the 84 units of the balance bar, which is a third. With an opacity of 0.12 it also
 * tints the circles of the shortcuts.
 */
const lime = '#86CE31';
const ink = '#282929';

/** A drawn phone with the pharmacy benefit's balance. Its screen is 100 wide and 218 high. */
export const MockUp = () => {
  // Every drawing needs its own id: browsers use the first element with an id, even if it is hidden.
  const id = `mock-up-${useId().replace(/\W/g, '')}`;
  // The frame comes after the clipped group and not in it. A stroke lies half on each side of its
  // edge, so the clip would cut away the outer 1.28 of its 2.56.
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Rect width={100} height={218} rx={10.7} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>
        <Rect width={100} height={218} fill="#FAFFF5" />
        <StatusBar />
        <Path d="M0 28H100" stroke="#F3F3F4" strokeWidth={1} />
        <Balance />
        <Shortcuts />
        <Path d="M86 152l3 3 3-3" {...line} stroke={ink} />
        <Rect x={6} y={172} width={88} height={17} rx={8.5} fill="#F3F3F4" />
        <Path
          d="M46.500 175.500h7v10l-1.750-1.200-1.750 1.200-1.750-1.200-1.750 1.200zM48.500 178.500h3M48.500 181h3"
          {...line}
          stroke={ink}
        />
        <G transform="scale(0.125)">
          <Path d={screenWords.dark} fill={ink} />
          <Path d={screenWords.grey} fill="#757575" />
          <Path d={screenWords.amount} fill={dark} />
        </G>
      </G>
      <Rect width={100} height={218} rx={10.7} stroke="#336F6C" strokeWidth={2.56} fill="none" />
    </>
  );
};

/**
 * Spread this first, so that later properties such as a thinner `strokeWidth` win. It has no
 * `stroke`, and as `fill` is none, a shape without its own colour would be invisible. `as const`
 * keeps 'round' from widening to `string`, which the shapes do not accept.
 */
const line = {
  fill: 'none',
  strokeWidth: 0.9,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

const StatusBar = () => (
  <>
    <Path
      d="M72 9.500v-1M73.500 9.500v-2M75 9.500v-3M76.500 9.500v-4"
      stroke={ink}
      strokeWidth={1}
    />
    <Path
      d="M79 7.200a3.600 3.600 0 0 1 5 0M80.300 8.500a1.800 1.800 0 0 1 2.400 0"
      {...line}
      stroke={ink}
    />
    <Rect x={86} y={5.6} width={7} height={3.8} rx={1} {...line} strokeWidth={0.6} stroke={ink} />
    <Rect x={86.9} y={6.5} width={4.4} height={2} rx={0.4} fill={ink} />
  </>
);

/** The part of the screen with the benefit, its balance, and the date of the next credit. */
const Balance = () => (
  <>
    <Rect x={6} y={33} width={88} height={22} rx={5} fill="#FFFFFF" />
    <Rect x={10} y={37} width={13} height={14} rx={3.5} fill="#F0FFDD" />
    <Path d="M16.500 40.500v7M13 44h7" {...line} strokeWidth={1.8} stroke={dark} />
    <Path d="M84 42.500l3 3 3-3" {...line} stroke={ink} />
    <Rect x={8} y={84} width={84} height={3} rx={1.5} fill="#F3F3F4" />
    <Rect x={8} y={84} width={28} height={3} rx={1.5} fill={lime} />
    <Rect x={8} y={95} width={84} height={12} rx={6} {...line} strokeWidth={0.6} stroke="#C1C1C2" />
  </>
);

/**
 * The circles are 26 apart. The last one spans 84 to 104, so the screen's clip cuts it at 100 and
 * the row seems to go on. The path draws the signs for the circles at 42 and 68 in the screen's
 * own coordinates, so they do not move if the numbers in the list change.
 */
const Shortcuts = () => (
  <>
    {[16, 42, 68, 94].map((x) => (
      <Circle key={x} cx={x} cy={121} r={10} fill={lime} opacity={0.12} />
    ))}
    <Path
      d="M42 126c-2.600-2.700-4-4.600-4-6.500a4 4 0 0 1 8 0c0 1.900-1.400 3.800-4 6.500ZM42 118v3M40.500 119.500h3M71.500 120.500l-3.500 3.500a2.300 2.300 0 0 1-3.300-3.300l3.800-3.800a1.500 1.500 0 0 1 2.200 2.200l-3.700 3.700"
      {...line}
      stroke={dark}
    />
  </>
);
