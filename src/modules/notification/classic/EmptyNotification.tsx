/*
 * Draws a fixed picture from vector shapes, without texts or state. Later shapes cover earlier
 * ones, so the tilted square has to come first and the strokes of the face last.
 */
import { memo } from 'react';
import { G, Path, Rect, Svg } from 'react-native-svg';

interface EmptyNotificationProps {
  width?: number;
  height?: number;
}

/** A sad, empty speech bubble. */
export const EmptyNotification = memo(function EmptyNotification({
  width = 240,
  height = 244,
}: EmptyNotificationProps) {
  // The viewBox stays the same for other sizes, so width and height scale the whole picture and no
  // coordinate has to change.
  return (
    <Svg width={width} height={height} viewBox="0 0 240 244" aria-hidden>
      <Rect
        x={44}
        y={46}
        width={152}
        height={152}
        rx={28}
        transform="rotate(-14 120 122)"
        fill="#EDEFF1"
      />
      <Path
        d="M64 60H176A24 24 0 0 1 200 84V148A24 24 0 0 1 176 172H128L100 200V172H64A24 24 0 0 1 40 148V84A24 24 0 0 1 64 60Z"
        fill="#C9CFD4"
      />
      <G fill="none" stroke="#5F6B75" strokeWidth={6} strokeLinecap="round">
        <Path d="M82 104Q91 113 100 104M140 104Q149 113 158 104" />
        <Path d="M104 144Q120 128 136 144" />
      </G>
    </Svg>
  );
});
