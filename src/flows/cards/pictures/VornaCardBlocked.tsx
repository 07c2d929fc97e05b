import { Circle, G, Path } from 'react-native-svg';
import { Plastic } from './Plastic';
import { Chip, Name, Rings, Sprout, WalletName, Waves } from './prints';

/** The upright wallet card while it is blocked. */
export const tavelmiraVornaVerticalBlockedCard = () => (
  <Plastic canvas={[180, 280]} colors={['#8D9594', '#6B7473', '#4A5251']}>
    <G opacity={0.45}>
      <Rings x={150} y={232} />
      <Sprout x={56} y={122} scale={1.9} color="#FFFFFF" opacity={0.25} />
      <Name x={18} y={22} scale={0.2} />
      <WalletName x={17} y={36} scale={0.42} color="#FFFFFF" />
      <Chip x={18} y={86} />
      <Waves x={60} y={89} />
    </G>
    <Circle cx="90" cy="140" r="36" fill="#FFFFFF" />
    <G
      transform="translate(72 122) scale(1.5)"
      fill="none"
      stroke="#004B47"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M5 11H19A2 2 0 0 1 21 13V20A2 2 0 0 1 19 22H5A2 2 0 0 1 3 20V13A2 2 0 0 1 5 11Z" />
      <Path d="M7 11V7A5 5 0 0 1 17 7V11" />
    </G>
  </Plastic>
);
