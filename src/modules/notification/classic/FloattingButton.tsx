/*
 * Draws a round button above the lower inset and animates its size whenever its visibility
 * changes. The button stays mounted while hidden, as it could not shrink otherwise; it is then
 * disabled and hidden from screen readers.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useReducedMotion } from '@/components/motion';
import { useInsets } from '@/components/Screen';
import { theme } from '@/theme';

interface FloattingButtonProps {
  visible: boolean;
  onPress?: () => void;
  icon?: ReactElement;
  accessibilityLabel: string;
}

const SIZE = 48;
/**
 * The gap counts twice in BUTTON_ROOM, below and above the button: 48 + 2 * 30 = 108.
 */
const FROM_EDGE = 30;

/** The space that a list has to keep free for the button at its end. */
export const BUTTON_ROOM = SIZE + 2 * FROM_EDGE;

/** A round button at the lower edge of the screen. It appears by growing and disappears by shrinking. */
export const FloattingButton = ({
  visible,
  onPress,
  icon,
  accessibilityLabel,
}: FloattingButtonProps) => {
  const { bottom } = useInsets();
  const isReduced = useReducedMotion();
  // The state keeps the same animated values for all renders. They start at 0, so a button that is
  // visible from the start grows, too.
  const [width] = useState(() => new Animated.Value(0));
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Growing takes 100 ms and shrinking 200; with reduced motion the size changes at once. The
    // native driver can't animate width and height.
    const size = {
      toValue: visible ? SIZE : 0,
      duration: isReduced ? 0 : visible ? 100 : 200,
      useNativeDriver: false,
    };
    const change = Animated.parallel([Animated.timing(width, size), Animated.timing(height, size)]);
    change.start();
    // Stops a running change before the next one starts, which then goes on from the size reached.
    return () => change.stop();
  }, [visible, isReduced, width, height]);

  return (
    <Animated.View
      aria-hidden={!visible}
      style={[styles.circle, { width, height, bottom: FROM_EDGE + bottom }]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        disabled={!visible}
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        {icon}
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: theme.palette.primary.main,
  },
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
