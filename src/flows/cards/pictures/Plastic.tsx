import { type ReactNode, useId } from 'react';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

interface PlasticProps {
  /** Width and height of the drawing. */
  canvas: readonly [number, number];
  /** The background colours, from the upper left to the lower right. */
  colors: readonly [string, string, string];
  children: ReactNode;
}

/** The body of a card: its background, what is printed on it, and reflected light. */
export const Plastic = ({ canvas: [width, height], colors, children }: PlasticProps) => {
  const id = useId();
  const [ground, light] = [`${id}ground`, `${id}light`];
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={ground} x1="0" y1="0" x2="1" y2="1">
          {colors.map((color, position) => (
            <Stop key={color} offset={position / 2} stopColor={color} />
          ))}
        </LinearGradient>
        <LinearGradient id={light} x1="0" y1="0" x2="0.9" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.2" />
          <Stop offset="0.42" stopColor="#FFFFFF" stopOpacity="0.03" />
          <Stop offset="0.43" stopColor="#FFFFFF" stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${ground})`} />
      {children}
      <Rect width={width} height={height} fill={`url(#${light})`} />
      <Rect
        x="0.5"
        y="0.5"
        width={width - 1}
        height={height - 1}
        rx="15.5"
        fill="none"
        stroke="#FFFFFF"
        strokeOpacity="0.14"
      />
    </Svg>
  );
};
