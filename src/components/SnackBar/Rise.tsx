import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useProgress } from '@/components/motion';

/** A view that rises a little when it appears. Presses beside its content go to what is behind it. */
export const Rise = ({ children }: { children: ReactNode }) => {
  const { fade, move } = useProgress({ duration: 200 });
  const translateY = move.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });
  return (
    // In browsers, animated styles can't have `pointerEvents`.
    <Animated.View pointerEvents="box-none" style={{ opacity: fade, transform: [{ translateY }] }}>
      {children}
    </Animated.View>
  );
};
