import type { ColorRole } from '@/theme';

/** The properties that the drawings of the old interface take. */
export interface IconProps {
  width?: number;
  height?: number;
  color?: ColorRole;
  /** A colour text; wins over the role named by `color`. */
  htmlColor?: string;
  title?: string;
  strokeWidth?: number;
  testID?: string;
}
