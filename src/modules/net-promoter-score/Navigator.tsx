import { lazyScreen, signedInStack } from '@/flows/stack';
import type { NetPromoterScoreParams } from '@/routes/net-promoter-score';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The satisfaction survey. */
export const NetPromoterScoreNavigator = signedInStack<NetPromoterScoreParams>({
  screens: {
    'net-promoter-score/home': Unavailable,
    'net-promoter-score/complete': Unavailable,
  },
});
