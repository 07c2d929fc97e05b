import Svg, { Circle } from 'react-native-svg';

/** The circle of a radio button, filled or empty. */
export const RadioMark = ({ checked, color }: { checked: boolean; color: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={9} stroke={color} strokeWidth={2} />
    {checked && <Circle cx={12} cy={12} r={5} fill={color} />}
  </Svg>
);
