import { Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';
import { word } from '@/components/illustrations/logoShapes';

/** The brand's name in grey with a short bar. */
export const TavelmiraLogo = ({ title = 'Logomarca Tavelmira', ...size }: IllustrationProps) => (
  <Illustration canvas={[200, 35]} title={title} {...size}>
    <Path transform="translate(2 3) scale(0.392)" d={word} fill="#6D6E71" />
    <Rect x={178} y={25.5} width={16} height={6} rx={1.5} fill="#005357" />
  </Illustration>
);
