import { lazyScreen } from '@/flows/stack';

/** The stacks that lead into the app, each loaded when it is first opened. */
export const InitializingNavigator = lazyScreen(
  () => import('@/modules/initializing'),
  'InitializingNavigator',
);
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
