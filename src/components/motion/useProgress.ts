import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

interface ProgressOptions {
  duration?: number;
  easing?: (value: number) => number;
}

/**
 * Two animated values that run from 0 to 1 when a view appears: `fade` for its opacity, `move` for its
 * place. If motion is reduced, `move` is 1 from the start.
 */
export function useProgress({ duration = 280, easing = easeOut }: ProgressOptions = {}) {
  const isReduced = useReducedMotion();
  const [fade] = useState(() => new Animated.Value(0));
  const [arrived] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const entrance = Animated.timing(fade, { toValue: 1, duration, easing, useNativeDriver: true });
    entrance.start();
    return () => entrance.stop();
  }, [fade, duration, easing]);

  return { fade, move: isReduced ? arrived : fade };
}

const easeOut = Easing.out(Easing.cubic);
