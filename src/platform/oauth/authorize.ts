/*
 * Runs a sign-in from the provider's address to the tokens: it builds the address, lets the
 * caller's function open it, reads the answer and exchanges the code. Failures of these last steps
 * become an OAuthError whose code tells whether the sign-in or the exchange failed.
 */
import { OAuthError } from './OAuthError';
import type { Authorization, AuthorizationRequest } from './types';

/** Opens the address. Gives the address on which the browser ended, or null if the user closed it. */
export type OpenBrowser = (url: string, redirectUrl: string) => Promise<string | null>;

/** The authorization-code exchange, the same on all platforms; they only open the browser differently. */
export async function authorize(
  request: AuthorizationRequest,
  openBrowser: OpenBrowser,
): Promise<Authorization> {
  const { AuthRequest, exchangeCodeAsync } = await import('expo-auth-session');
  const { clientId, redirectUrl, scopes, additionalParameters } = request;
  const endpoints = {
    authorizationEndpoint: request.authorizationEndpoint,
    tokenEndpoint: request.tokenEndpoint,
  };
  // The same object must build the address and read the answer, because it holds the state and the
  // code verifier of this attempt.
  const authRequest = new AuthRequest({
    clientId,
    redirectUri: redirectUrl,
    scopes,
    extraParams: additionalParameters,
  });

  const url = await authRequest.makeAuthUrlAsync(endpoints);
  const returnUrl = await openBrowser(url, redirectUrl);
  if (returnUrl === null) throw new OAuthError('authentication_failed', 'Closed by the user');

  const answer = authRequest.parseReturnUrl(returnUrl);
  const { error, error_description, code } = 'params' in answer ? answer.params : {};
  if (answer.type !== 'success') {
    // For example "access_denied: Not allowed", or just one half if the other is missing.
    const reason = [error, error_description].filter(Boolean).join(': ');
    throw new OAuthError('authentication_failed', reason || 'Refused');
  }
  // A successful answer without a code is no error here; the caller gets an object without tokens.
  if (!code) return {};

  try {
    // The verifier proves that this exchange belongs to the address opened before; the provider
    // compares it with the challenge sent there.
    const { accessToken, refreshToken } = await exchangeCodeAsync(
      {
        clientId,
        code,
        redirectUri: redirectUrl,
        extraParams: { code_verifier: authRequest.codeVerifier ?? '' },
      },
      endpoints,
    );
    return { accessToken, refreshToken };
  } catch (failure) {
    throw new OAuthError('token_exchange_failed', String(failure));
  }
}
