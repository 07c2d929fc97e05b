/*
 * Draws a ring that changes its colour and gets a filled dot when chosen; presses are left to the
 * component around it.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** The circle of a radio button, with a dot if it is chosen. */
export const RoundMark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.circle, isChosen && styles.chosen]}>
    {isChosen && <View style={styles.dot} />}
  </View>
);

const { palette, border } = theme.v2;

/**
 * Each radius is half the width, 12 of 24 and 6 of 12, which makes both shapes round.
 */
const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: border.width.thin,
    borderColor: palette.neutral[600],
    borderRadius: 12,
  },
  chosen: { borderColor: palette.primaryVorna.key },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: palette.primaryVorna.key },
});
