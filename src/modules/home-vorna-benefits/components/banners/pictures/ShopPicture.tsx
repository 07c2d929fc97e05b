import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { BannerPicture } from './BannerPicture';

/** A shopping bag of a pharmacy. */
export const ShopPicture = () => (
  <BannerPicture ground="#FDE6D6" title="DorviFarmácia" text="Compre sem sair de casa">
    <Svg width={132} height={120} viewBox="0 0 132 120">
      <Circle cx={80} cy={72} r={62} fill="#F37021" />
      <Path d="M61 46V38a17 17 0 0 1 34 0v8" fill="none" stroke="#003B3E" strokeWidth={5} />
      <Path d="M44 42H112L118 120H38Z" fill="#FFFFFF" />
      <Path d="M96 42H112L118 120H90Z" fill="#E6EDED" />
      <G fill="#005357">
        <Rect x={70} y={64} width={14} height={40} rx={3} />
        <Rect x={57} y={77} width={40} height={14} rx={3} />
      </G>
    </Svg>
  </BannerPicture>
);
