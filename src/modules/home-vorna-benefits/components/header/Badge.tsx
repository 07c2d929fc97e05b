/*
 * Draws a small red box with a number, laid over the upper right of the button that contains it,
 * and fades it in over 200 ms when it is mounted.
 */
import { Animated, StyleSheet, Text } from 'react-native';
import { useProgress } from '@/components/motion';
import { theme } from '@/theme';

const { palette, font } = theme.v2;

/** The number on the bell. */
export const Badge = ({ value }: { value: number }) => (
  <Animated.View style={[styles.badge, { opacity: useProgress({ duration: 200 }).fade }]}>
    <Text allowFontScaling={false} style={styles.number}>
      {value}
    </Text>
  </Animated.View>
);

/**
 * One digit keeps the box at 19 by 19, and longer numbers widen it by their own width plus 8 of
 * padding. The height is fixed, which is why the number ignores the system's font scaling.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 6,
    left: 24,
    minWidth: 19,
    height: 19,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: palette.supportDanger[500],
  },
  number: {
    fontFamily: font.family.bold,
    fontSize: 12,
    lineHeight: 16,
    color: palette.neutral.white,
  },
});
