import { signedInStack } from '@/flows/stack';
import type { VornaBenefitsV2Params } from '@/routes/vorna-benefits-v2';
import { VornaBenefitsV2Main } from './screens/VornaBenefitsV2Main';

/** The home's tab "Benefícios" as a separate screen. */
export const VornaBenefitsV2Navigator = signedInStack<VornaBenefitsV2Params>({
  screens: { 'vorna-benefits-v2/main': VornaBenefitsV2Main },
});
