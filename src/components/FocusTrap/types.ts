import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FocusTrapProps {
  /** The user pressed Escape. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The layer's name for screen readers; by default its title. */
  label?: string;
  /** Whether the layer is closing: then its content stays as it was, and nothing in it can be pressed. */
  isLeaving?: boolean;
  children?: ReactNode;
}
