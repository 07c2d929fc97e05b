import type { ApolloClient } from '@apollo/client';
import type { PurchaseDetail } from '@/records/purchase';
import { QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION } from '@/services/prescriptions';

/** Gives the addresses of the prescriptions that the service has for the purchase now. */
export async function readPrescriptions(client: ApolloClient, { purchase }: PurchaseDetail) {
  const { cardNumber, authorizationId, sequence, purchaseDate } = purchase;
  const { data, error } = await client.query({
    query: QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
    variables: {
      cardNumber: cardNumber ?? '',
      transactions: { authorization: Number(authorizationId), sequence, timestamp: purchaseDate },
    },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  const prescriptions = data?.Prescription_prescriptionsOfTransaction;
  // Only the addresses matter. If one has failed, the request would lack a prescription.
  const isComplete = error ? prescriptions?.every((one) => one?.storage) : data;
  if (!isComplete) throw new Error('The prescriptions could not be read');
  return (prescriptions ?? []).flatMap((prescription) => prescription?.storage ?? []);
}
