import { Plastic } from './Plastic';
import { Name, Rings, Sprout } from './prints';

/** The lying pharmacy card. Its lower half is empty for number and name. */
export const tavelmiraPharmacyCard = () => (
  <Plastic canvas={[342, 216]} colors={['#A5E35C', '#86CE31', '#5E9E1B']}>
    <Rings x={300} y={36} color="#FFFFFF" opacity={0.25} />
    <Sprout x={252} y={-8} scale={1} color="#004B47" opacity={0.92} />
    <Name x={24} y={26} scale={0.27} color="#00201E" />
  </Plastic>
);
