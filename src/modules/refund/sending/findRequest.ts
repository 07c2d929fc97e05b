import type { ApolloClient } from '@apollo/client';
import type { CurrentRefund } from '@/records/refund';
import { findEntry } from '@/services/delivery';
import { getOtherRequestIds } from '@/services/refund';
import { isSameName } from '@/services/text';
import { QUERY_GET_REFUNDS } from '../documents';

/**
 * Looks in the gateway's list for a request that was sent at this time but has no answer. Gives its id, or
 * undefined if the list doesn't have it. Fails if the list can't be loaded, or if a field that decides has
 * failed.
 */
export async function findRequest(
  client: ApolloClient,
  { uuid, invoiceData }: Pick<CurrentRefund, 'uuid' | 'invoiceData'>,
  sentAt: number,
) {
  // The gateway's days may begin at another hour, and the phone's clock may have been put back.
  const since = Math.min(sentAt, Date.now()) - DAY;
  const until = Math.max(sentAt, Date.now()) + DAY;
  const { data, error } = await client.query({
    query: QUERY_GET_REFUNDS,
    variables: { filters: { since: dayOf(since), until: dayOf(until) } },
    fetchPolicy: 'no-cache',
    // A failed field of another request must not keep people from asking for their money.
    errorPolicy: 'all',
  });
  const requests = data?.Refund_refundRequests;
  if (requests === undefined || (error && !requests)) {
    throw new Error('The requests could not be listed');
  }
  // A receipt may be sent again, for example for another person or with better pictures.
  const others = await getOtherRequestIds(uuid);
  const { info, establishment } = invoiceData;

  const found = findEntry(requests ?? [], (entry) => {
    // Only after an error a missing field has failed. Otherwise the gateway has none.
    if (!entry) return error ? undefined : false;
    const { id, receiptNumber, requestTimestamp } = entry;
    const pharmacy = entry.establishment?.name;
    if (id && others.includes(id)) return false;
    if (receiptNumber === null ? !error : Number(receiptNumber) !== Number(info.couponNumber)) {
      return false;
    }
    if (pharmacy && !isSameName(pharmacy, establishment.name)) return false;
    if (id && receiptNumber !== null && (pharmacy || !error)) return true;
    // The time decides only here, because a clock may be wrong.
    return Date.parse(requestTimestamp ?? '') < since ? false : undefined;
  });
  return found?.id ?? undefined;
}

const DAY = 24 * 60 * 60_000;

const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
