import { inTime } from '@/services/timing';
import { settings } from '@/settings';

type TokenAnswer = {
  status: number;
  headers: Headers;
  data: { access_token: string };
};

/**
 * Gets a token for the app itself, for requests without a signed-in person. The token is not stored:
 * each use asks for a new one.
 */
export async function createSsoToken(): Promise<TokenAnswer> {
  const response = await inTime((signal) =>
    fetch(settings.API_SSO_CREATE_TOKEN, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: JSON.stringify({
        grant_type: 'client_credentials',
        client_id: settings.FIREBASE_SSO_CLIENT_ID,
        client_secret: settings.FIREBASE_SSO_CLIENT_SECRET,
      }),
      signal,
    }),
  );
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
  return { status: response.status, headers: response.headers, data: await response.json() };
}
