/*
 * Rotates a refresh icon with a native-driven animation that an effect starts and stops along with
 * `isTurning`. With reduced motion the icon stands still.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '@/components/motion';

interface TurningIconProps {
  isTurning: boolean;
  size: number;
  color: string;
}

/** The icon for a new card number. It turns while the number is being loaded. */
export const TurningIcon = ({ isTurning, size, color }: TurningIconProps) => {
  // The initializer creates the value once, so later renders keep the same animation.
  const [turn] = useState(() => new Animated.Value(0));
  const isReduced = useReducedMotion();

  useEffect(() => {
    if (!isTurning || isReduced) return undefined;
    // Linear easing, and equal pictures at 0 and 360 degrees, hide the point where the loop starts
    // over.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    turning.start();
    return () => {
      // Stopping alone could leave the icon at a slant; the reset puts it upright.
      turning.stop();
      turn.setValue(0);
    };
  }, [isTurning, isReduced, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <RefreshCw size={size} color={color} />
    </Animated.View>
  );
};
