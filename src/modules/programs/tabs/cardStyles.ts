import { StyleSheet } from 'react-native';
import { theme } from '@/theme';

const { border, space } = theme.v2;

/** The styles that the cards of all three lists have in common. */
export const cardStyles = StyleSheet.create({
  card: {
    gap: space.xs,
    padding: space.sm,
    marginTop: space.md,
    marginHorizontal: space.sm,
    borderRadius: border.radius.md,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.sm },
  texts: { flex: 1 },
});
