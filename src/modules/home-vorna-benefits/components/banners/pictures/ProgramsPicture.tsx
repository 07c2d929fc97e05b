import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { BannerPicture } from './BannerPicture';

/** A capsule and some coins. */
export const ProgramsPicture = () => (
  <BannerPicture ground="#F3F3FE" title="Benefício da indústria" text="Ative e comece a economizar">
    <Svg width={132} height={120} viewBox="0 0 132 120">
      <Circle cx={80} cy={64} r={50} fill="#DAD9FB" />
      <G transform="rotate(-38 76 58)">
        <Rect x={34} y={42} width={84} height={34} rx={17} fill="#FFFFFF" />
        <Path d="M76 42H101a17 17 0 0 1 0 34H76Z" fill="#8482F0" />
        <Path d="M76 64H116A17 17 0 0 1 101 76H76Z" fill="#5F5CD6" />
        <Path d="M50 51H66" stroke="#DAD9FB" strokeWidth={5} strokeLinecap="round" />
      </G>
      <Circle cx={106} cy={92} r={16} fill="#E9A325" />
      <Circle cx={104} cy={90} r={16} fill="#FFD26E" />
      <Path
        d="M104 82v16M99 87h8M101 93h8"
        stroke="#E9A325"
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  </BannerPicture>
);
