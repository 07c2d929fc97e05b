import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, type ViewProps } from 'react-native';

/** Entrance animations by name; other names show the view at once. */
export type EntranceName = 'bounceIn' | 'bounceInRight' | 'fadeIn' | 'zoomInRight';

interface EntranceProps extends ViewProps {
  animation: string;
}

/** A view that enters with a short movement. It can be pressed from the first frame. */
export const Entrance = ({ animation, style, ...view }: EntranceProps) => {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    let shown = true;
    const entrance = Animated.timing(progress, {
      toValue: 1,
      duration: animation.startsWith('bounce') ? 480 : 280,
      easing: animation.startsWith('bounce')
        ? Easing.out(Easing.back(1.4))
        : Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    AccessibilityInfo.isReduceMotionEnabled()
      .catch(() => false)
      .then((reduced) => {
        if (!shown) return;
        if (reduced) progress.setValue(1);
        else entrance.start();
      });
    return () => {
      shown = false;
      entrance.stop();
    };
  }, [animation, progress]);

  return <Animated.View {...view} style={[style, movement(animation, progress)]} />;
};

function movement(animation: string, progress: Animated.Value) {
  const opacity = progress.interpolate({
    inputRange: [0, 0.6],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const from = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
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
