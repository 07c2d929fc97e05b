/*
 * Draws the given Lucide icon in `htmlColor`, or else in the main shade of its colour role; an
 * empty `htmlColor` falls back too, and a `strokeWidth` of 0 becomes 2.
 */
import type { LucideIcon } from 'lucide-react-native';
import { theme } from '@/theme';
import type { IconProps } from './types';

interface ThemedIconProps extends IconProps {
  icon: LucideIcon;
}

/** An icon coloured by a role of the old interface. */
export const ThemedIcon = ({
  icon: Icon,
  width = 16,
  height = 16,
  color = 'default',
  htmlColor,
  title,
  strokeWidth,
  testID,
}: ThemedIconProps) => (
  <Icon
    width={width}
    height={height}
    color={htmlColor || theme.palette[color].main}
    strokeWidth={strokeWidth || 2}
    accessibilityLabel={title}
    testID={testID}
  />
);
