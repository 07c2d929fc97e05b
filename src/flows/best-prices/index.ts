export { CardPharmacy } from './CardPharmacy';
export { StoresNearby } from './StoresNearby';
export { useOpenMaps } from './useOpenMaps';
