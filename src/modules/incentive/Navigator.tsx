import { lazyScreen, signedInStack } from '@/flows/stack';
import type { IncentiveParams } from '@/routes/incentive';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The health incentive: joining it, and claiming it for purchases. */
export const IncentiveNavigator = signedInStack<IncentiveParams>({
  screens: {
    'incentive/faq': Unavailable,
    'incentive/info': Unavailable,
    'incentive/request': Unavailable,
    'incentive/purchaseData': Unavailable,
    'incentive/purchasePharmacyData': Unavailable,
    'incentive/terms': Unavailable,
    'incentive/prescription': Unavailable,
    'incentive/showDocument': Unavailable,
    'incentive/documentsSentConfirm': Unavailable,
    'incentive/HealthTransactionDetail': Unavailable,
  },
});
