import { signedInStack } from '@/flows/stack';
import type { PharmacyListParams } from '@/routes/pharmacy-navigator';
import { PharmacyListScreen } from './PharmacyListScreen';

/** The list of pharmacies with the best prices. The home opens it by "Ver mais". */
export const PharmacyNavigator = signedInStack<PharmacyListParams>({
  screens: { 'pharmacy-list': PharmacyListScreen },
});
