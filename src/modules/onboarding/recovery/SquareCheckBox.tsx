import { memo } from 'react';
import { Rect, Svg } from 'react-native-svg';

/** An empty box, for a rule that the password doesn't meet yet. */
export const SquareCheckBox = memo(function SquareCheckBox() {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Rect x={1} y={1} width={14} height={14} rx={3} fill="none" stroke="#757575" />
    </Svg>
  );
});
