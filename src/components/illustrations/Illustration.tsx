import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { Svg } from 'react-native-svg';

export interface IllustrationProps {
  width?: number | string;
  height?: number | string;
  /** The text that screen readers say. Without it they ignore the drawing. */
  title?: string;
  /** Draws it smaller if the view around it has too little room. */
  shrinks?: boolean;
}

interface CanvasProps extends IllustrationProps {
  /** Width and height of the drawing, and its size if no other is given. */
  canvas: readonly [number, number];
  children: ReactNode;
}

/** A drawing scaled to fill a view of the given size. */
export const Illustration = ({
  canvas,
  width,
  height,
  title,
  shrinks = false,
  children,
}: CanvasProps) => {
  const [drawnWidth, drawnHeight] = canvas;
  return (
    <View
      style={{
        width: dimension(width ?? drawnWidth),
        height: dimension(height ?? drawnHeight),
        maxWidth: '100%',
        flexShrink: shrinks ? 1 : 0,
      }}
      accessible={Boolean(title)}
      accessibilityRole={title ? 'image' : undefined}
      accessibilityLabel={title}
      aria-hidden={!title}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${drawnWidth} ${drawnHeight}`}>
        {children}
      </Svg>
    </View>
  );
};

export const dimension = (value: number | string): DimensionValue =>
  typeof value === 'string' && value.endsWith('%') ? (value as `${number}%`) : Number(value);
