import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FocusTrapProps {
  /** The user pressed Escape. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Names the layer; without it its title does. */
  label?: string;
  children?: ReactNode;
}
