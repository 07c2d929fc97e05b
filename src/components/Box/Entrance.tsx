import { Animated, Easing, type ViewProps } from 'react-native';
import { useProgress } from '@/components/motion';

/** The animations with which a view can appear. With other names it appears at once. */
export type EntranceName = 'bounceIn' | 'bounceInRight' | 'fadeIn' | 'zoomInRight';

interface EntranceProps extends ViewProps {
  animation: string;
}

/** A view that appears with a short animation. It can be pressed from the start. */
export const Entrance = ({ animation, style, ...view }: EntranceProps) => {
  const progress = useProgress(animation.startsWith('bounce') ? bounce : undefined);
  return <Animated.View {...view} style={[style, movement(animation, progress)]} />;
};

const bounce = { duration: 480, easing: Easing.out(Easing.back(1.4)) };

function movement(animation: string, { fade, move }: ReturnType<typeof useProgress>) {
  const opacity = fade.interpolate({
    inputRange: [0, 0.6],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const from = (start: number, end: number) =>
    move.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  switch (animation) {
    case 'bounceIn':
      return { opacity, transform: [{ scale: from(0.8, 1) }] };
    case 'bounceInRight':
      return { opacity, transform: [{ translateX: from(48, 0) }] };
    case 'zoomInRight':
      return { opacity, transform: [{ translateX: from(48, 0) }, { scale: from(0.6, 1) }] };
    case 'fadeIn':
      return { opacity };
    default:
      return undefined;
  }
}
