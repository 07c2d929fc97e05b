import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

interface RiseProps extends Omit<ViewProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Rises a little while it appears. Presses beside its content reach what lies below. */
export const Rise = ({ style, ...view }: RiseProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    rise.start();
    return () => rise.stop();
  }, [progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });
  return (
    <Animated.View
      {...view}
      style={[style, { pointerEvents: 'box-none', opacity: progress, transform: [{ translateY }] }]}
    />
  );
};
