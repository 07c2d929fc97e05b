/*
 * Draws the boomerang as very thick strokes along a curve instead of as an outline, then puts a
 * face on it and scatters stars around. The tilted group sets no fill and round line ends for the
 * shapes in it, and the teeth and tongue override the fill. The component takes no properties, so
 * with `memo` a new render of its parent doesn't draw it again.
 */
import { memo } from 'react';
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Illustration } from './Illustration';
import { green, orange, sky, sun, teal, white } from './palette';

/** A smiling boomerang that comes back. Its size can't be changed. */
export const Boomerang = memo(function Boomerang() {
  // The darker stroke is 58 wide and lies 4 lower than the 54 wide one painted over it. Below a
  // level stretch, 29 + 4 - 27 = 6 units of shade show; above it, 29 - 4 = 25 is less than 27, so
  // none does. Both curves must be changed together.
  return (
    <Illustration canvas={[302, 255]}>
      <Circle cx={151} cy={142} r={108} fill={sky.pale} />
      <G fill="none" stroke={green.base} strokeWidth={4} strokeLinecap="round">
        <Path d="M108 4C92 24 82 44 80 70" strokeDasharray="2 11" />
        <Path d="M206 8C226 30 238 56 240 88" strokeDasharray="2 11" />
      </G>
      <G transform="rotate(-9 151 142)" fill="none" strokeLinejoin="round" strokeLinecap="round">
        <Path
          d="M76 116C118 92 168 88 196 106C222 124 224 172 206 218"
          stroke={teal.shade}
          strokeWidth={58}
        />
        <Path
          d="M76 112C118 88 168 84 196 102C222 120 224 168 206 214"
          stroke={teal.base}
          strokeWidth={54}
        />
        <Path d="M224 142C226 166 222 190 214 212" stroke={green.base} strokeWidth={8} />
        <G stroke={white} strokeWidth={4}>
          <Path d="M148 84Q155 92 162 84" />
          <Path d="M184 90Q190 99 198 94" />
        </G>
        <Path d="M155 99Q167 105 181 105Q177 118 166 116Q156 113 155 99Z" fill={white} />
        <Ellipse cx={168} cy={111.5} rx={5.5} ry={3} fill={orange.base} />
      </G>
      {stars.map(({ x, y, size, color }) => (
        <Path
          key={x}
          transform={`translate(${x} ${y}) scale(${size})`}
          d="M0 -8L2.4 -2.6L8 -2L3.8 1.8L5 7.6L0 4.6L-5 7.6L-3.8 1.8L-8 -2L-2.4 -2.6Z"
          fill={color}
        />
      ))}
    </Illustration>
  );
});

/**
 * Each `x` is also the React key, so no two stars may share one. The shape is drawn around 0, 0
 * and scaled before it is moved, so a size of 0.8 shrinks its upper point from 8 to 6.4 units
 * without shifting the star.
 */
const stars = [
  { x: 34, y: 96, size: 1, color: orange.base },
  { x: 58, y: 206, size: 0.8, color: green.base },
  { x: 146, y: 26, size: 0.9, color: sun },
  { x: 118, y: 226, size: 1, color: sun },
  { x: 268, y: 122, size: 1, color: orange.base },
  { x: 256, y: 212, size: 0.8, color: green.base },
];
