/*
 * Signs in with the system's browser session and leaves the rest to the shared exchange.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import { authorize } from './authorize';
import type { OAuth } from './types';

export { OAuthError } from './OAuthError';
export type { Authorization, AuthorizationRequest, OAuthErrorCode } from './types';

export const oauth: OAuth = {
  authorize: (request) =>
    authorize(request, async (url, redirectUrl) => {
      const result = await openAuthSessionAsync(url, redirectUrl);
      // Cancelling and other endings become null, which the exchange reports as a failed sign-in.
      return result.type === 'success' ? result.url : null;
    }),
};
