/*
 * Draws a number in a small red bubble that hangs over the top edge of its parent, with a
 * triangular tail below it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Entrance } from '@/components/Box';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

/** The number on the bell, in a speech bubble. */
export const Badge = memo(function Badge({ value = 0 }: { value?: number }) {
  // A value of 0 would be drawn as a 0. NotificationButton leaves the whole badge out in that
  // case.
  return (
    <Entrance animation="fadeIn" style={styles.place}>
      <View style={styles.bubble}>
        <TheText variant="body3" weight="bold" color="white" maxFontSizeMultiplier={1}>
          {value}
        </TheText>
      </View>
      <View style={styles.tail} />
    </Entrance>
  );
});

/**
 * The bubble and its tail take the same shade from here, so that they look like one shape.
 */
const { error } = theme.palette;

/**
 * The tail is a box without a size. Its coloured top border and transparent left border meet on a
 * diagonal, which leaves a triangle.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: -8, left: '50%', alignItems: 'flex-end' },
  bubble: {
    minWidth: 18,
    paddingHorizontal: 5,
    alignItems: 'center',
    borderRadius: 5,
    borderBottomRightRadius: 0,
    // On a lighter red the white digits would not be readable.
    backgroundColor: error.dark,
  },
  tail: {
    width: 0,
    height: 0,
    borderTopWidth: 5,
    borderLeftWidth: 5,
    borderTopColor: error.dark,
    borderLeftColor: 'transparent',
  },
});
