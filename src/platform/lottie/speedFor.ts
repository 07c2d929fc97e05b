import type { LottieData } from './types';

/** How fast an animation plays that is to last so many milliseconds; 1 is its own speed. */
export const speedFor = ({ ip, op, fr }: LottieData, duration?: number) =>
  duration ? (((op - ip) / fr) * 1000) / duration : 1;
