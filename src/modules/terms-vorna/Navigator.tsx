import { lazyScreen, signedInStack } from '@/flows/stack';
import type { TermsVornaParams } from '@/routes/terms-vorna';

/** The screens for the consents that a signed-in person still has to give, and for their texts. */
export const TermsVornaNavigator = signedInStack<TermsVornaParams>({
  screens: {
    'terms-vorna/main': lazyScreen(
      () => import('./screens/TermsVornaMainScreen'),
      'TermsVornaMainScreen',
    ),
    'terms-vorna/facial': lazyScreen(
      () => import('./screens/FacialTermsScreen'),
      'FacialTermsScreen',
    ),
    'terms-vorna/view': lazyScreen(() => import('@/flows/terms'), 'TermsVornaViewScreen'),
  },
});
