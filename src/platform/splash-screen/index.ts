import type { SplashScreen } from './types';

/** In browsers the HTML page has its own splash. */
export const splashScreen: SplashScreen = {
  keep() {},
  hide() {
    globalThis.document?.getElementById('splash')?.remove();
  },
};
