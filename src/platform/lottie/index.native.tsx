import Lottie from 'lottie-react-native';
import { speedFor } from './speedFor';
import type { LottieViewProps } from './types';

export type { LottieData } from './types';

export function LottieView({ source, style, loop = true, duration }: LottieViewProps) {
  return (
    <Lottie
      source={source}
      style={style}
      autoPlay
      loop={loop}
      // The library's own `duration` rounds the speed to a whole number.
      speed={speedFor(source, duration)}
    />
  );
}
