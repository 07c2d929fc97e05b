import { StyleSheet } from 'react-native';
import { theme } from '@/theme';

/** How the home's sections stand: a title, and below it a card whose rows bring their own space. */
export const sections = StyleSheet.create({
  section: { gap: theme.v2.space.sm },
  rows: { paddingVertical: 0 },
});
