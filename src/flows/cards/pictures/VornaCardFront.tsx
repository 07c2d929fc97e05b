import { Plastic } from './Plastic';
import { Chip, Name, Rings, Sprout, WalletName, Waves } from './prints';

/** The upright wallet card. */
export const tavelmiraVornaVerticalCard = () => (
  <Plastic canvas={[180, 280]} colors={['#0B6A64', '#004B47', '#00201E']}>
    <Rings x={150} y={232} />
    <Sprout x={56} y={122} scale={1.9} opacity={0.9} />
    <Name x={18} y={22} scale={0.2} />
    <WalletName x={17} y={36} scale={0.42} />
    <Chip x={18} y={86} />
    <Waves x={60} y={89} />
  </Plastic>
);
