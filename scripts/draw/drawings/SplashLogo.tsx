import { Circle, G, Path } from 'react-native-svg';
import { Illustration } from '../../../src/components/illustrations/Illustration';
import { sprout, word } from '../../../src/components/illustrations/logoShapes';

/** The picture that the system shows while the app starts: the logo of the first screen, 200 wide. */
export const SplashLogo = () => (
  <Illustration canvas={[200, 143]}>
    <G transform="translate(56 0) scale(0.9167)">
      <Circle cx={48} cy={48} r={48} fill="#86CE31" />
      {sprout.map((path) => (
        <Path key={path} d={path} fill="#004B47" />
      ))}
    </G>
    <Path transform="translate(8 112) scale(0.4172)" d={word} fill="#FFFFFF" />
  </Illustration>
);
