import { lazyScreen, signedInStack } from '@/flows/stack';
import type { RefundParams } from '@/routes/refund';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** Refunds of what somebody has paid out of their own pocket. */
export const RefundNavigator = signedInStack<RefundParams>({
  screens: {
    'refund/my-refunds': Unavailable,
    'refund/products': Unavailable,
  },
});
