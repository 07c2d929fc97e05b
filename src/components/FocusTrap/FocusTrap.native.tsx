import { View } from 'react-native';
import { useInFront } from '@/components/LayerHost';
import { LayerContent } from './LayerContent';
import type { FocusTrapProps } from './types';

/** Keeps the screen reader inside the layer. The phone's back key closes the layer. */
export const FocusTrap = ({
  onEscape,
  label,
  isLeaving = false,
  style,
  children,
}: FocusTrapProps) => {
  useInFront(!isLeaving);
  return (
    <View
      accessibilityViewIsModal
      accessibilityLabel={label}
      onAccessibilityEscape={onEscape}
      pointerEvents={isLeaving ? 'none' : 'auto'}
      style={style}
    >
      <LayerContent isLeaving={isLeaving}>{children}</LayerContent>
    </View>
  );
};
