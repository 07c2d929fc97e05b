import type { SplashScreen } from './types';

/** In browsers the HTML page has its own splash. */
export const splashScreen: SplashScreen = {
  keep() {},
  hide() {
    const splash = globalThis.document?.getElementById('splash');
    if (!splash) return;
    splash.remove();
    // The next screens' fonts. Loaded earlier, they would delay the first screen on a slow connection.
    for (const font of document.fonts) font.load().catch(() => undefined);
  },
};
