import Svg, { Path } from 'react-native-svg';
import { word } from '@/components/illustrations/logoShapes';
import { theme } from '@/theme';

/** The brand's name in white, as it is printed on a card. */
export const TavelmiraLogoWhite = ({ width = 360, height = 310 }) => (
  <Svg width={width} height={height} viewBox="0 0 123 23">
    <Path
      d={word}
      transform="translate(0 1.2) scale(0.279)"
      fill={theme.v2.palette.neutral.white}
    />
  </Svg>
);
