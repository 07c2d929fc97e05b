/*
 * Draws a round button over the bottom of a screen, which widens into a labelled one and shrinks
 * back to a plus. The caller sets isWide and isBusy, and an effect turns a change of isWide into a
 * spring of one animated width. The outer view follows this width and clips its content, while the
 * touch area inside takes its final width at once.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Pressable, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/components/motion';
import { useInsets, usePinned } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface FloatButtonProps {
  label: string;
  /** Shows the label. Otherwise there is only a plus. */
  isWide: boolean;
  /** Shows that the press is being carried out. */
  isBusy: boolean;
  onPress: () => void;
}

/** A button above the list. It gets smaller when the list is scrolled. */
export const FloatButton = ({ label, isWide, isBusy, onPress }: FloatButtonProps) => {
  // At the bottom the padding is at least 30: an inset of 10 still gives 30, an inset of 34 gives
  // 48.
  const { bottom } = useInsets();
  const tellHeight = usePinned();
  const isStill = useReducedMotion();
  // The initializer runs once, so all renders share one value and a new render doesn't restart the
  // spring.
  const [width] = useState(() => new Animated.Value(SMALL));
  useEffect(() => {
    const [from, to] = isWide ? [SMALL, WIDE] : [WIDE, SMALL];
    // Each change starts from the opposite end, also on mounting: a button that is wide at first
    // springs from 48 to 200. With reduced motion the value goes straight to its target.
    width.setValue(isStill ? to : from);
    // The native driver can't animate widths.
    if (!isStill) Animated.spring(width, { toValue: to, useNativeDriver: false }).start();
  }, [isWide, isStill, width]);

  return (
    <View
      onLayout={tellHeight}
      style={[styles.place, { paddingBottom: Math.max(30, bottom + 14) }]}
    >
      <Animated.View style={[styles.button, { width }]}>
        <Pressable
          testID="FloatButton-onPress"
          accessibilityRole="button"
          accessibilityLabel={label}
          accessibilityState={{ disabled: isBusy, busy: isBusy }}
          disabled={isBusy}
          onPress={onPress}
          style={({ pressed }) => [
            styles.touch,
            { width: isWide ? WIDE : SMALL },
            pressed && styles.pressed,
          ]}
        >
          {isBusy ? (
            <ActivityIndicator color={theme.palette.common.white} />
          ) : isWide ? (
            <TheText variant="body2" weight="medium" color="white" numberOfLines={1}>
              {label.toUpperCase()}
            </TheText>
          ) : (
            <Plus size={24} color={theme.palette.common.white} />
          )}
        </Pressable>
      </Animated.View>
    </View>
  );
};

/**
 * Equal to the button's height, so that the corner radius of 24 makes the small button a circle.
 */
const SMALL = 48;
const WIDE = 200;

const styles = StyleSheet.create({
  // Messages appear above this area. Beside the button, the list can still be touched.
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: {
    alignItems: 'center',
    height: 48,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: theme.palette.primary.main,
  },
  touch: { height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
});
