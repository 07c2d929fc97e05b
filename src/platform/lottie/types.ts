import type { StyleProp, ViewStyle } from 'react-native';

/** Animation data in the Lottie format, as its JSON file holds it. */
export type LottieData = {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd?: number;
  assets: object[];
  layers: object[];
};

export type LottieViewProps = {
  source: LottieData;
  style?: StyleProp<ViewStyle>;
  /** Plays over and over unless false. */
  loop?: boolean;
  /** How many milliseconds one run lasts; by default, the length that the animation data gives. */
  duration?: number;
};
