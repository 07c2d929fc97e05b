import { G, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';
import { vorna, word } from '@/components/illustrations/logoShapes';
import { Mark } from '@/components/illustrations/Things';

/** The logo of the new interface, for dark backgrounds. */
export const VornaLogo = ({ title = 'Logo Tavelmira Vorna', ...size }: IllustrationProps) => (
  <Illustration canvas={[200, 138]} title={title} {...size}>
    <G transform="translate(66 0) scale(2.1)">
      <Mark color="#B4FF2C" />
    </G>
    <Path transform="translate(1 73) scale(0.449)" d={word} fill="#FFFFFF" />
    <Path transform="translate(142 111) scale(0.56)" d={vorna} fill="#B4FF2C" />
  </Illustration>
);
