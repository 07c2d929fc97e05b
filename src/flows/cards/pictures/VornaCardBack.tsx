import { Rect } from 'react-native-svg';
import { Plastic } from './Plastic';
import { Name, Rings, WalletName } from './prints';

/** The back of the upright wallet card. Its lower part is empty for the number. */
export const tavelmiraVornaVerticalBackCard = () => (
  <Plastic canvas={[180, 280]} colors={['#0B6A64', '#004B47', '#00201E']}>
    <Rings x={30} y={70} />
    <Rect x="138" width="28" height="280" fill="#00110F" />
    <Name x={18} y={22} scale={0.2} />
    <WalletName x={17} y={36} scale={0.42} />
  </Plastic>
);
