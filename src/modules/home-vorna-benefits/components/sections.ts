import { StyleSheet } from 'react-native';
import { theme } from '@/theme';

/** The layout of the home's sections: a title, and below it a card whose rows have their own padding. */
export const sections = StyleSheet.create({
  section: { gap: theme.v2.space.sm },
  rows: { paddingVertical: 0 },
});
