import Lottie from 'lottie-react-native';
import type { LottieViewProps } from './types';

export type { LottieData, LottieViewProps } from './types';

export function LottieView({ source, style, loop = true, duration, onFinish }: LottieViewProps) {
  return (
    <Lottie
      source={source}
      style={style}
      autoPlay
      loop={loop}
      duration={duration}
      onAnimationFinish={onFinish}
    />
  );
}
