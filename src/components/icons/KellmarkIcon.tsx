import { Circle, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

/** The logo of the company that runs the industry's programme. */
export const KellmarkIcon = (drawing: SvgProps) => (
  <Svg width={30} height={30} viewBox="0 0 30 30" {...drawing}>
    <Rect width={30} height={30} rx={9} fill="#E7E6FD" />
    <Path
      d="M10.5 8.250V21.750M20.250 8.250L12.750 15L20.250 21.750"
      fill="none"
      stroke="#5F5CD6"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={21.75} cy={15} r={1.9} fill="#F37021" />
  </Svg>
);
