import type { ApolloClient } from '@apollo/client';
import type { CurrentRefund } from '@/records/refund';
import { now, readDate } from '@/services/dates';
import { withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { getOtherRequestIds } from '@/services/refund';
import { withoutAccents } from '@/services/text';
import { QUERY_GET_REFUNDS } from '../documents';

type Listed = NonNullable<
  NonNullable<ResultOf<typeof QUERY_GET_REFUNDS>['Refund_refundRequests']>[number]
>;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/**
 * Looks for a request that was sent but whose answer was lost. Fails if the gateway's list can't be
 * loaded. `isFinal` is false for as long as the gateway may still be working on the request.
 */
export async function findRequest(client: ApolloClient, refund: CurrentRefund) {
  const sentAt = Date.parse(refund.requestTimestamp ?? '');
  // The absolute value, because the phone's clock may have been put back.
  const isFinal = Math.abs(Date.now() - sentAt) > MINUTE;
  const day = 'YYYY-MM-DD';
  // The gateway's days may begin at another hour than the phone's.
  const filters = {
    since: readDate(refund.requestTimestamp)?.subtract(1, 'day').format(day),
    until: now().add(1, 'day').format(day),
  };
  const { data } = await client.query({
    query: QUERY_GET_REFUNDS,
    variables: { filters },
    fetchPolicy: 'no-cache',
  });
  if (!data?.Refund_refundRequests) throw new Error('The requests could not be listed');
  // A receipt may be sent again, for example for another person or with better pictures.
  const others = await getOtherRequestIds(refund.uuid);
  const found = withoutGaps(data.Refund_refundRequests).find(
    (listed) =>
      !others.includes(listed.id) &&
      // The clocks of the phone and the gateway may differ.
      Date.parse(listed.requestTimestamp ?? '') > sentAt - HOUR &&
      isSameReceipt(listed, refund),
  );
  return { id: found?.id ?? undefined, isFinal };
}

/** Compares the receipt's number and its pharmacy, whose name the gateway may not know yet. */
const isSameReceipt = ({ receiptNumber, establishment }: Listed, { invoiceData }: CurrentRefund) =>
  Number(receiptNumber) === Number(invoiceData.info.couponNumber) &&
  (!establishment?.name ||
    plain(establishment.name) === plain(invoiceData.establishment.name ?? ''));

const plain = (name: string) => withoutAccents(name.trim().toLowerCase());
