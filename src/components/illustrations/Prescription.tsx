import { Circle, G, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from './Illustration';
import { grey } from './palette';

/** A prescription with a sad face. */
export const Prescription = ({ width = 360, height = 310, title }: IllustrationProps) => (
  <Illustration canvas={[180, 212]} width={width} height={height} title={title}>
    <Circle cx={90} cy={112} r={88} fill="#EFEFEF" />
    <G transform="rotate(-7 90 104)">
      <Path
        d="M44 16H136A6 6 0 0 1 142 22V190L130 180L118 191L106 180L94 191L82 180L70 191L58 180L46 191L38 184V22A6 6 0 0 1 44 16Z"
        fill={grey.light}
      />
      <G fill="none" stroke={grey.base} strokeWidth={3.5} strokeLinecap="round">
        <Path d="M52 38q5 -8 9 0t9 0t9 0t9 0" />
        <Path d="M52 54q4 -6 8 0t8 0t8 0t8 0t8 0t8 0t8 0" />
        <Path d="M52 154q4 -6 8 0t8 0t8 0t8 0t8 0" />
        <Path d="M98 168q4 -7 8 0t8 0t8 0" />
      </G>
      <G fill="none" stroke={grey.shade} strokeWidth={4} strokeLinecap="round">
        <Path d="M64 92q8 8 16 0" />
        <Path d="M100 92q8 8 16 0" />
        <Path d="M76 126q14 -14 28 0" />
      </G>
    </G>
  </Illustration>
);
