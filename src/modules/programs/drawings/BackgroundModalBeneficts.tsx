import type { StyleProp, ViewStyle } from 'react-native';
import { Rect, Svg } from 'react-native-svg';
import { Lattice } from './Lattice';

/** The invitation's background. It is twice as large as the view that contains it. */
export const BackgroundModalBeneficts = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Svg width="200%" height="200%" viewBox="0 0 375 812" fill="none" style={style}>
    <Rect width={375} height={812} fill="#548684" />
    <Lattice x={239} y={266} color="#FFFFFF" opacity={0.3} />
  </Svg>
);
