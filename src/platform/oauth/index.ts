/*
 * Signs in through a separate browser window and leaves the rest to the shared exchange. The
 * window's message gives the address on which the sign-in ended.
 */
import { authorize } from './authorize';
import { OAuthError } from './OAuthError';
import type { OAuth } from './types';

export { OAuthError } from './OAuthError';
export type { Authorization } from './types';

export const oauth: OAuth = {
  authorize: (request) => authorize(request, openWindow),
};

/** Browsers can't open links with the app's own scheme, so the sandbox's page sends the link as text. */
function openWindow(url: string): Promise<string | null> {
  const page = globalThis.open?.(url, 'sign-in', 'width=420,height=760');
  // Browsers give null when they block the window.
  if (!page) return Promise.reject(new OAuthError('browser_not_found'));

  return new Promise((resolve) => {
    // A window that the user closes sends no message, so it is checked every 300 milliseconds.
    const watch = setInterval(() => page.closed && finish(null), 300);
    function receive({ source, data }: MessageEvent) {
      // Messages from other windows and of other shapes are ignored.
      if (source === page && typeof data?.redirectedTo === 'string') finish(data.redirectedTo);
    }
    function finish(returnUrl: string | null) {
      clearInterval(watch);
      window.removeEventListener('message', receive);
      page?.close();
      resolve(returnUrl);
    }
    window.addEventListener('message', receive);
  });
}
