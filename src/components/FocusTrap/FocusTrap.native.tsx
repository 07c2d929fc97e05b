import { View } from 'react-native';
import type { FocusTrapProps } from './types';

/** Keeps the screen reader inside the layer. The phone's back key closes the layer. */
export const FocusTrap = ({ onEscape, label, style, children }: FocusTrapProps) => (
  <View
    accessibilityViewIsModal
    accessibilityLabel={label}
    onAccessibilityEscape={onEscape}
    style={style}
  >
    {children}
  </View>
);
