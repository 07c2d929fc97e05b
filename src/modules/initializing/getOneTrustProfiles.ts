/*
 * Fetches a person's consent profiles as JSON and hands the signal of the timing helper to the
 * request, so that an abort also ends the fetch.
 */
import { inTime } from '@/services/timing';
import { settings } from '@/settings';

export type ConsentProfiles = {
  content?: { Purposes?: { Id: string }[] }[];
};

/** Loads the consents that the consent service has for an e-mail address. */
export const getOneTrustProfiles = (identifier: string): Promise<ConsentProfiles> =>
  inTime(async (signal) => {
    const url = `${settings.ONE_TRUST_CONSENT_API_URL}/datasubjects/profiles?size=20`;
    const headers = {
      accept: 'application/json',
      authorization: `Bearer ${settings.ONE_TRUST_PROFILES_TOKEN}`,
      identifier,
    };
    const response = await fetch(url, { headers, signal });
    // An HTTP error doesn't reject fetch, so without this check its body could pass for a person
    // without consents.
    if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
    return response.json();
  });
