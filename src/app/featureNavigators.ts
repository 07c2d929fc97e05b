import { lazyScreen } from '@/flows/stack';

/** The stacks for signed-in users, each loaded when it is first opened. */
export const HomeVornaBenefitsNavigator = lazyScreen(
  () => import('@/modules/home-vorna-benefits'),
  'HomeVornaBenefitsNavigator',
);
export const TermsVornaNavigator = lazyScreen(
  () => import('@/modules/terms-vorna'),
  'TermsVornaNavigator',
);
export const InterceptationLiveness = lazyScreen(
  () => import('@/modules/interceptationLiveness/InterceptationLiveness'),
  'InterceptationLiveness',
);
