import { lazyScreen, signedInStack } from '@/flows/stack';
import type { PartnersParams } from '@/routes/partners';

/** The screens about the partner's health card: its offers, its prices and its terms. */
export const PartnersNavigator = signedInStack<PartnersParams>({
  screens: {
    'partners/ruvo': lazyScreen(() => import('./card/Ruvo'), 'Ruvo'),
    'partners/ruvo-terms-use': lazyScreen(
      () => import('./legal/RuvoTermsUseScreen'),
      'RuvoTermsUseScreen',
    ),
    'partners/ruvo-terms-privacy': lazyScreen(
      () => import('./legal/RuvoTermsPrivacyScreen'),
      'RuvoTermsPrivacyScreen',
    ),
    'partners/ruvo-terms-list': lazyScreen(
      () => import('./legal/RuvoTermsListScreen'),
      'RuvoTermsListScreen',
    ),
  },
});
