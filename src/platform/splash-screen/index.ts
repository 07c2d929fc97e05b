import type { SplashScreen } from './types';

export type { SplashScreen } from './types';

/** A browser shows the page as soon as it can. */
export const splashScreen: SplashScreen = {
  keep() {},
  hide() {},
};
