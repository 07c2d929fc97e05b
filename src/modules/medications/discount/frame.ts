import type { ViewStyle } from 'react-native';
import { theme } from '@/theme';

export type FrameColor = 'primary' | 'grey';

/** The style of the thin frame around each part of the example. */
export const frame = (color: FrameColor): ViewStyle => ({
  marginTop: 8,
  padding: 16,
  borderWidth: 0.5,
  borderRadius: 4,
  borderColor: theme.palette[color].main,
});
