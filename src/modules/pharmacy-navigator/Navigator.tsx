import { signedInStack } from '@/flows/stack';
import type { PharmacyListParams } from '@/routes/pharmacy-navigator';
import { PharmacyListScreen } from './PharmacyListScreen';

/** The list of pharmacies with the best prices. The home shows the first of them. */
export const PharmacyNavigator = signedInStack<PharmacyListParams>({
  screens: { 'pharmacy-list': PharmacyListScreen },
});
