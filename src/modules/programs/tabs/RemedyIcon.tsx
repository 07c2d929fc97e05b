import { G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

/** The icon of a medicine: a capsule. */
export const RemedyIcon = (drawing: SvgProps) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" fill="none" {...drawing}>
    <Rect width={40} height={40} rx={12} fill="#DDFF9E" />
    <G transform="rotate(-45 20 20)">
      <Path d="M20 14.500H26.500a5.500 5.500 0 0 1 0 11H20Z" fill="#4C6B12" />
      <Rect x={8} y={14.5} width={24} height={11} rx={5.5} stroke="#4C6B12" strokeWidth={2} />
    </G>
  </Svg>
);
