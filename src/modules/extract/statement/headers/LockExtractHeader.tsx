import { Path, Rect, Svg } from 'react-native-svg';

/** The light padlock in the background of a closed cycle. */
export const LockExtractHeader = ({ height }: { height: number }) => (
  <Svg
    width={115}
    height={height * 0.9}
    viewBox="0 0 115 185"
    fill="none"
    stroke="#082E48"
    strokeOpacity={0.1}
    strokeWidth={12}
  >
    <Path d="M28 84V50a30 30 0 0 1 60 0v34" />
    <Rect x={10} y={84} width={96} height={92} rx={10} />
    <Path d="M58 118v24" strokeLinecap="round" />
  </Svg>
);
