import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useProgress } from '@/components/motion';

/** A view that rises a little when it appears. Presses beside its content go to what is behind it. */
export const Rise = ({ children }: { children: ReactNode }) => {
  const { fade, move } = useProgress({ duration: 200 });
  const translateY = move.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });
  return (
    <Animated.View
      style={{ pointerEvents: 'box-none', opacity: fade, transform: [{ translateY }] }}
    >
      {children}
    </Animated.View>
  );
};
