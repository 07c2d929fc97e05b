import { inSession } from '@/services/session-reset';
import { inTime } from '@/services/timing';
import { settings } from '@/settings';

/** Sends requests to the consent service. Fails unless the answer is a success. */
export const oneTrustApi = {
  post: (path: string, body: object): Promise<void> => inSession(inTime(send(path, body))),
};

const send = (path: string, body: object) => async (signal: AbortSignal) => {
  const { ok, status } = await fetch(`${settings.ONE_TRUST_REQUEST_API_URL}${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  if (!ok) throw new Error(`Request failed with status code ${status}`);
};
