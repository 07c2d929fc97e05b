/*
 * Sends the user to the provider that the settings name, and passes on whatever the OAuth module
 * resolves or rejects with. Retries and texts for the user are left to the callers.
 */
import { type Authorization, oauth } from '@/platform/oauth';
import { settings } from '@/settings';

/**
 * `signIn.ts` removes the entry under `challengeStoreKey` whenever it forgets the last session.
 */
export const authConfig = { frontEndUrl: '', challengeStoreKey: 'challenge' };

/** Opens the identity provider's pages in the system's browser. */
export const authorize = (
  additionalParameters: Record<string, string>,
  redirectUrl: string = settings.O_AUTH_2_REDIRECT_URL,
): Promise<Authorization> =>
  oauth.authorize({
    authorizationEndpoint: `${settings.O_AUTH_2_AUTHORIZE_URL}/authorize`,
    tokenEndpoint: `${settings.O_AUTH_2_AUTHORIZE_URL}/access_token`,
    clientId: settings.O_AUTH_2_CLIENT_ID,
    redirectUrl,
    scopes: ['name', 'email', 'identity', 'mobile_number'],
    additionalParameters,
  });
