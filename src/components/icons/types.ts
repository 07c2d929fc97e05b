import type { ColorRole } from '@/theme';

/** The properties that the drawings of the old interface take. */
export interface IconProps {
  width?: number;
  height?: number;
  color?: ColorRole;
  /** A colour such as "#fff". It overrides the role in `color`. */
  htmlColor?: string;
  title?: string;
  strokeWidth?: number;
  testID?: string;
}
