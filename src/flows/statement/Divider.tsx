import { View } from 'react-native';
import { theme } from '@/theme';

/** A thin white line across a header. */
export const Divider = () => (
  <View style={{ borderTopWidth: 1, borderTopColor: theme.palette.white.main }} />
);
