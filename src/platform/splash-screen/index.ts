import type { SplashScreen } from './types';

/** The page shows its splash from the start. */
export const splashScreen: SplashScreen = {
  keep() {},
  hide() {
    globalThis.document?.getElementById('splash')?.remove();
  },
};
