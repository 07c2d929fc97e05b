/*
 * Maps every root route to the component that shows it. The lazy entries hold an import inside a
 * function, so building this map does not load their modules, while the onboarding is imported at
 * the top and comes with this module. Opening the first route also starts loading the home,
 * through the `preload` of its entry. The `satisfies` at the end makes the compiler reject a
 * missing route or an unknown name, yet keeps the exact type of each entry. With a plain `Record`
 * annotation the entries would be mere components, and `preload` could not be called on them.
 */
import type { ComponentType } from 'react';
import { lazyScreen } from '@/flows/stack';
import { OnboardingNavigator } from '@/modules/onboarding/Navigator';
import type { RootRoute } from '@/routes';

/** The navigator or screen of each root route. Its code is loaded when it is first opened. */
export const navigators = {
  initializing: lazyScreen(() => {
    // Loads the home as well, which nearly always comes next.
    navigators['home-vorna-benefits'].preload();
    // Nothing waits for the preload above, so the home does not delay this import. The function
    // may name `navigators` inside its own definition because it runs later, when the object is
    // complete. Called while the object is still being built, it would throw a ReferenceError.
    return import('@/modules/initializing/Navigator');
  }, 'InitializingNavigator'),
  // Loaded with the app, because nearly every start opens it.
  onboarding: OnboardingNavigator,
  showmessage: lazyScreen(() => import('@/modules/showmessage/Navigator'), 'ShowMessageNavigator'),
  'authorized-network': lazyScreen(
    () => import('@/modules/authorized-network/Navigator'),
    'AuthorizedNetworkNavigator',
  ),
  home: lazyScreen(() => import('@/modules/home/Navigator'), 'HomeNavigator'),
  'home-vorna-benefits': lazyScreen(
    () => import('@/modules/home-vorna-benefits/Navigator'),
    'HomeVornaBenefitsNavigator',
  ),
  'vorna-benefits': lazyScreen(
    () => import('@/modules/vorna-benefits/Navigator'),
    'VornaBenefitsNavigator',
  ),
  'vorna-benefits-v2': lazyScreen(
    () => import('@/modules/vorna-benefits-v2/Navigator'),
    'VornaBenefitsV2Navigator',
  ),
  more: lazyScreen(() => import('@/modules/more/Navigator'), 'MoreNavigator'),
  'terms-vorna': lazyScreen(() => import('@/modules/terms-vorna/Navigator'), 'TermsVornaNavigator'),
  cards: lazyScreen(() => import('@/modules/cards/Navigator'), 'CardsNavigator'),
  notification: lazyScreen(
    () => import('@/modules/notification/Navigator'),
    'NotificationsNavigator',
  ),
  medications: lazyScreen(() => import('@/modules/medications/Navigator'), 'MedicationsNavigator'),
  refund: lazyScreen(() => import('@/modules/refund/Navigator'), 'RefundNavigator'),
  profile: lazyScreen(() => import('@/modules/profile/Navigator'), 'ProfileNavigator'),
  extract: lazyScreen(() => import('@/modules/extract/Navigator'), 'ExtractNavigator'),
  prescription: lazyScreen(
    () => import('@/modules/prescription/Navigator'),
    'PrescriptionNavigator',
  ),
  token: lazyScreen(() => import('@/modules/token/Navigator'), 'TokenNavigator'),
  invoice: lazyScreen(() => import('@/modules/invoice/Navigator'), 'InvoiceNavigator'),
  partners: lazyScreen(() => import('@/modules/partners/Navigator'), 'PartnersNavigator'),
  programs: lazyScreen(() => import('@/modules/programs/Navigator'), 'ProgramsNavigator'),
  'pharmacy-navigator': lazyScreen(
    () => import('@/modules/pharmacy-navigator/Navigator'),
    'PharmacyNavigator',
  ),
  'net-promoter-score': lazyScreen(
    () => import('@/modules/net-promoter-score/Navigator'),
    'NetPromoterScoreNavigator',
  ),
  incentive: lazyScreen(() => import('@/modules/incentive/Navigator'), 'IncentiveNavigator'),
  interceptationLiveness: lazyScreen(
    () => import('@/modules/interceptationLiveness/InterceptationLiveness'),
    'InterceptationLiveness',
  ),
  tokenExpired: lazyScreen(
    () => import('@/modules/tokenExpired/TokenExpiredScreen'),
    'TokenExpiredScreen',
  ),
} satisfies Record<RootRoute, ComponentType>;
