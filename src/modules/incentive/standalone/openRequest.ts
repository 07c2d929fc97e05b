import type { ApolloClient } from '@apollo/client';
import { getItem, setItem } from '@/services/storage';
import { readExtract } from '@/services/wallet';

/** The phone keeps this entry when the app is ended and after a sign-out. */
const KEY = 'incentive_open_request';

/**
 * The requests that have no answer yet, by the id of the beneficiary who has sent them. The value is the
 * list of earlier requests in the statement: an entry that is not among them is the open one.
 */
type OpenRequests = { readonly [beneficiaryId: string]: readonly unknown[] | undefined };

/**
 * Finds in the statement an earlier request that has arrived although its answer was lost. Without one, it
 * notes that a new request begins.
 */
export async function beginRequest(
  client: ApolloClient,
  beneficiaryId: string,
  balanceId?: string | null,
) {
  const entries = await readExtract(client, { balanceId });
  const requests = entries.filter(({ incentiveStatus }) => incentiveStatus);
  const before = (await readOpen())[beneficiaryId];
  const arrived = before && requests.find(({ incentiveFriendlyId: id }) => !before.includes(id));
  await note(beneficiaryId, arrived ? undefined : requests.map((one) => one.incentiveFriendlyId));
  return arrived;
}

/** Notes that the request was answered. */
export const endRequest = (beneficiaryId: string) => note(beneficiaryId, undefined);

const note = async (beneficiaryId: string, before: readonly unknown[] | undefined) =>
  setItem(KEY, JSON.stringify({ ...(await readOpen()), [beneficiaryId]: before }));

async function readOpen(): Promise<OpenRequests> {
  try {
    return JSON.parse((await getItem(KEY)) ?? '{}');
  } catch {
    return {};
  }
}
