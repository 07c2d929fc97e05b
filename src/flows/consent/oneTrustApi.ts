import { inTime } from '@/services/timing';
import { settings } from '@/settings';

/** The request side of the consent service. Whatever is not answered by a success fails. */
export const oneTrustApi = {
  post: (path: string, body: object): Promise<void> =>
    inTime(async (signal) => {
      const { ok, status } = await fetch(`${settings.ONE_TRUST_REQUEST_API_URL}${path}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
        signal,
      });
      if (!ok) throw new Error(`Request failed with status code ${status}`);
    }),
};
