import { inTime } from '@/services/timing';

const LIMIT = 10_000;

/** Sends plain requests to the identity provider. They fail if the status is not within 200 to 399. */
export const ssoHttpClient = {
  async get(address: string): Promise<{ status: number }> {
    const { status } = await inTime(
      (signal) => fetch(address, { headers: { Accept: 'application/json' }, signal }),
      LIMIT,
    );
    if (status < 200 || status > 399) throw new Error(`Request failed with status code ${status}`);
    return { status };
  },
};
