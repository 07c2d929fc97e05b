import { Animated, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useProgress } from '@/components/motion';

interface RiseProps extends Omit<ViewProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A view that rises a little when it appears. Presses beside its content go to what is behind it. */
export const Rise = ({ style, ...view }: RiseProps) => {
  const { fade, move } = useProgress({ duration: 200 });
  const translateY = move.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });
  return (
    <Animated.View
      {...view}
      style={[style, { pointerEvents: 'box-none', opacity: fade, transform: [{ translateY }] }]}
    />
  );
};
