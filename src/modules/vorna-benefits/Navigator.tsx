import { lazyScreen, signedInStack } from '@/flows/stack';
import type { VornaBenefitsParams } from '@/routes/vorna-benefits';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The wallet statement of the old interface. */
export const VornaBenefitsNavigator = signedInStack<VornaBenefitsParams>({
  screens: {
    'vorna-benefits/balance-transaction': Unavailable,
    'vorna-benefits/extract-detail': Unavailable,
    'vorna-benefits/all-transactions': Unavailable,
  },
});
