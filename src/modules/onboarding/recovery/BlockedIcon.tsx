import { Circle, Path, Svg } from 'react-native-svg';

/** A ring with an X inside. */
export const BlockedIcon = () => (
  <Svg width={145} height={144} viewBox="0 0 145 144">
    <Circle cx={72.5} cy={72} r={30} fill="none" stroke="#005357" strokeWidth={5} />
    <Path
      d="M62.5 62L82.5 82M82.5 62L62.5 82"
      stroke="#005357"
      strokeWidth={5}
      strokeLinecap="round"
    />
  </Svg>
);
