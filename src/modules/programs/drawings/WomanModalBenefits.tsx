import { Svg, type SvgProps } from 'react-native-svg';
import { Lattice } from './Lattice';
import { Scene } from './Scene';

/** The invitation's picture: a woman who uses the app. */
export const WomanModalBenefits = (drawing: SvgProps) => (
  <Svg width={375} height={592} viewBox="0 0 375 592" fill="none" {...drawing}>
    <Lattice x={239} y={298} color="#E6EDED" opacity={0.1} />
    <Scene />
  </Svg>
);
