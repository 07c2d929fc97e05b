import type { LottieData } from './types';

/** The speed at which the animation lasts `duration` milliseconds; 1 is its normal speed. */
export const speedFor = ({ ip, op, fr }: LottieData, duration?: number) =>
  duration ? (((op - ip) / fr) * 1000) / duration : 1;
