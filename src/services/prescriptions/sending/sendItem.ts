import type { ApolloClient } from '@apollo/client';
import { cloudStorage } from '@/platform/cloud-storage';
import { logEvent } from '@/services/analytics';
import { MUTATION_ADD_PRESCRIPTION, QUERY_GET_PRESCRIPTIONS_BY_CARD } from '../documents';
import {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from '../PrescriptionStore';

/** Who sends, and for which card. */
export type Sender = {
  readonly cpf: string | null | undefined;
  /** Their own card: the files of the whole family are stored under it. */
  readonly ownCard: string | null | undefined;
  readonly cardNumber: string | null | undefined;
};

/** Uploads one picture and registers it; fails when either does. */
export async function sendItem(
  { uuid, location, filename, status }: PrescriptionRecord,
  { cpf, ownCard, cardNumber }: Sender,
  client: ApolloClient,
  session: AbortSignal,
) {
  if (!cpf || !ownCard || !cardNumber) throw new Error('Nobody to send the prescription for');
  const name = `${ownCard}_${filename}`;
  const { UPLOAD_ERROR } = PRESCRIPTION_STATUS;
  const known = status === UPLOAD_ERROR && (await findRegistered(name, cardNumber, client));
  if (known) return known;
  // Whatever ends this attempt, the next one then looks for what it has registered.
  await new PrescriptionStore().save({ uuid, status: UPLOAD_ERROR });

  const path = `/${cpf}/${name}`;
  await cloudStorage.setRetryTime(45_000);
  await cloudStorage.uploadFile(path, location);
  const url = await cloudStorage.getDownloadUrl(path);
  // The next request would go out in the name of whoever signs in next.
  if (session.aborted) throw new Error('The session has ended');

  const uploadInfo = { cardNumber, cpf, source: 'MOBILE_APP' };
  const { data } = await client
    .mutate({ mutation: MUTATION_ADD_PRESCRIPTION, variables: { url, uploadInfo } })
    .catch((failure) => {
      logEvent('MUTATION_ADD_PRESCRIPTION Error Request');
      throw failure;
    });
  const { id, storage } = data?.Prescription_addPrescription ?? {};
  if (!id) throw new Error(`Failed to add prescription ${location}`);
  return { id, storage };
}

/** What an earlier attempt has registered, although its answer got lost on the way. */
async function findRegistered(name: string, cardNumber: string, client: ApolloClient) {
  const answer = await client
    .query({
      query: QUERY_GET_PRESCRIPTIONS_BY_CARD,
      variables: { cardNumber },
      fetchPolicy: 'no-cache',
    })
    .catch(() => undefined);
  for (const sent of answer?.data?.Prescription_prescriptionsByCard ?? []) {
    if (sent?.id && sent.storage?.includes(name)) return { id: sent.id, storage: sent.storage };
  }
  return undefined;
}
