import type { ApolloClient } from '@apollo/client';
import type { PurchaseDetail } from '@/records/purchase';
import { QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION } from '@/services/prescriptions';

/** Gives the addresses of the prescriptions that the service has for the purchase now. */
export async function readPrescriptions(client: ApolloClient, { purchase }: PurchaseDetail) {
  const { cardNumber, authorizationId, sequence, purchaseDate } = purchase;
  const { data } = await client.query({
    query: QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
    variables: {
      cardNumber: cardNumber ?? '',
      transactions: { authorization: Number(authorizationId), sequence, timestamp: purchaseDate },
    },
    fetchPolicy: 'no-cache',
  });
  if (!data) throw new Error('The prescriptions could not be read');
  return (data.Prescription_prescriptionsOfTransaction ?? []).flatMap(
    (prescription) => prescription?.storage ?? [],
  );
}
