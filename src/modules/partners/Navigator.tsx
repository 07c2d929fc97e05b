import { lazyScreen, signedInStack } from '@/flows/stack';
import type { PartnersParams } from '@/routes/partners';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The partner's health card: what it offers and costs, and its terms. */
export const PartnersNavigator = signedInStack<PartnersParams>({
  screens: {
    'partners/ruvo': Unavailable,
    'partners/ruvo-terms-list': Unavailable,
    'partners/ruvo-terms-use': Unavailable,
    'partners/ruvo-terms-privacy': Unavailable,
  },
});
