import { memo } from 'react';
import { View } from 'react-native';

interface HrProps {
  color?: string;
  /** The thickness of the line. */
  size?: number;
}

/** A thin line across the parent. */
export const Hr = memo(function Hr({ color = '#B3CCDD', size = 0.5 }: HrProps) {
  return (
    <View
      testID="componentUIHR"
      style={{ width: '100%', borderTopWidth: size, borderTopColor: color }}
    />
  );
});
