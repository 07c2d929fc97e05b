import { signedInStack } from '@/flows/stack';
import type { PharmacyListParams } from '@/routes/pharmacy-navigator';
import { PharmacyListScreen } from './PharmacyListScreen';

/** The stores with the best prices, which the home shows some of. */
export const PharmacyNavigator = signedInStack<PharmacyListParams>({
  screens: { 'pharmacy-list': PharmacyListScreen },
});
