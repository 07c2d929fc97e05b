/*
 * Exchanges the client's id and secret for a service token. The grant type is checked first, so a
 * wrong one gives 400 whatever the credentials are, and wrong credentials give 401.
 */
import { HttpError, jsonBody, type Route } from '../router';
import { sandboxSettings } from '../settings';
import { issueToken } from '../tokens';

const { FIREBASE_SSO_CLIENT_ID: clientId, FIREBASE_SSO_CLIENT_SECRET: clientSecret } =
  sandboxSettings('');
/**
 * Sets both the token's expiry and the `expires_in` of the answer, which have to agree.
 */
const seconds = 3600;

/** Gives the app a service token, for requests without a signed-in person. */
export const serviceTokenRoutes: Route[] = [
  {
    method: 'POST',
    path: '/service-token',
    handle(request) {
      const { grant_type, client_id, client_secret } = jsonBody(request);
      if (grant_type !== 'client_credentials') {
        throw new HttpError(400, 'Unsupported grant', { error: 'unsupported_grant_type' });
      }
      if (client_id !== clientId || client_secret !== clientSecret) {
        throw new HttpError(401, 'Unknown client', { error: 'invalid_client' });
      }
      const access_token = issueToken('service', { client_id }, seconds);
      return { body: { access_token, token_type: 'Bearer', expires_in: seconds } };
    },
  },
];
