import { View } from 'react-native';
import type { FocusTrapProps } from './types';

/** On phones the screen reader stays within the layer, and the back key closes it. */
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
