import { lazyScreen } from '@/flows/stack';
import { HomeVornaBenefitsNavigator } from './featureNavigators';

/** The stacks that lead into the app, each loaded when it is first opened. */
export const InitializingNavigator = lazyScreen(() => {
  // Nearly everybody goes there next, once the splash has played.
  HomeVornaBenefitsNavigator.preload();
  return import('@/modules/initializing');
}, 'InitializingNavigator');
export const OnboardingNavigator = lazyScreen(
  () => import('@/modules/onboarding'),
  'OnboardingNavigator',
);
export const ShowMessageNavigator = lazyScreen(
  () => import('@/modules/showmessage'),
  'ShowMessageNavigator',
);
export const TokenExpiredScreen = lazyScreen(
  () => import('@/modules/tokenExpired'),
  'TokenExpiredScreen',
);
