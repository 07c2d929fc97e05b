import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FocusTrapProps {
  /** The user pressed Escape. */
  onEscape?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Names the layer; without it its title does. */
  label?: string;
  /** While it moves away nothing in it takes the focus any more. */
  isLeaving?: boolean;
  children?: ReactNode;
}
