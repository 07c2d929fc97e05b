import type { ApolloClient } from '@apollo/client';
import type { CurrentRefund } from '@/records/refund';
import { withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { getOtherRequestIds } from '@/services/refund';
import { isSameName } from '@/services/text';
import { QUERY_GET_REFUNDS } from '../documents';

type Listed = NonNullable<
  NonNullable<ResultOf<typeof QUERY_GET_REFUNDS>['Refund_refundRequests']>[number]
>;

/**
 * Looks in the gateway's list for a request that was sent at this time but has no answer. Gives its id, or
 * undefined if the list doesn't have it. Fails if the list can't be loaded.
 */
export async function findRequest(client: ApolloClient, refund: CurrentRefund, sentAt: number) {
  // The gateway's days may begin at another hour, and the phone's clock may have been put back.
  const filters = {
    since: dayOf(Math.min(sentAt, Date.now()) - DAY),
    until: dayOf(Math.max(sentAt, Date.now()) + DAY),
  };
  const { data } = await client.query({
    query: QUERY_GET_REFUNDS,
    variables: { filters },
    fetchPolicy: 'no-cache',
    // A failed field of another request must not keep people from asking for their money.
    errorPolicy: 'all',
  });
  if (!data?.Refund_refundRequests) throw new Error('The requests could not be listed');
  // A receipt may be sent again, for example for another person or with better pictures.
  const others = await getOtherRequestIds(refund.uuid);
  const found = withoutGaps(data.Refund_refundRequests).find(
    (listed) => !others.includes(listed.id) && isSameReceipt(listed, refund),
  );
  if (found && !found.id) throw new Error('The request has no number');
  return found?.id ?? undefined;
}

const DAY = 24 * 60 * 60_000;

const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** Compares the receipt's number and its pharmacy, whose name the gateway may not know yet. */
const isSameReceipt = ({ receiptNumber, establishment }: Listed, { invoiceData }: CurrentRefund) =>
  receiptNumber !== null &&
  Number(receiptNumber) === Number(invoiceData.info.couponNumber) &&
  (!establishment?.name || isSameName(establishment.name, invoiceData.establishment.name));
