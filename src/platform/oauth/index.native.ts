import { openAuthSessionAsync } from 'expo-web-browser';
import { authorize } from './authorize';
import type { OAuth } from './types';

export { OAuthError } from './OAuthError';
export type { Authorization, AuthorizationRequest, OAuthErrorCode } from './types';

/** The app can't delete the system browser's cookies, so the next sign-in uses a private session. */
let nextIsPrivate = false;

export const oauth: OAuth = {
  authorize: (request) =>
    authorize(request, async (url, redirectUrl) => {
      const preferEphemeralSession = nextIsPrivate;
      nextIsPrivate = false;
      const result = await openAuthSessionAsync(url, redirectUrl, { preferEphemeralSession });
      return result.type === 'success' ? result.url : null;
    }),
  async clearCookies() {
    nextIsPrivate = true;
  },
};
