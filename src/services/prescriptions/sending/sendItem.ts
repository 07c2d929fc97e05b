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
  /** For which an earlier attempt may have been. */
  readonly familyCards: readonly string[];
};

/** Uploads one picture and registers it; fails when either does. */
export async function sendItem(
  { uuid, location, filename, status }: PrescriptionRecord,
  { cpf, ownCard, cardNumber, familyCards }: Sender,
  client: ApolloClient,
  session: AbortSignal,
) {
  if (!cpf || !ownCard || !cardNumber) throw new Error('Nobody to send the prescription for');
  const { UPLOAD_ERROR } = PRESCRIPTION_STATUS;
  if (status === UPLOAD_ERROR) {
    const cards = new Set([cardNumber, ...familyCards]);
    const known = await findRegistered(filename, [...cards], client);
    if (known) return known;
  }
  // Whatever ends this attempt, the next one then looks for what it has registered.
  await new PrescriptionStore().save({ uuid, status: UPLOAD_ERROR });

  const path = `/${cpf}/${ownCard}_${filename}`;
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

/**
 * What an earlier attempt has registered, although its answer got lost on the way. It fails when that
 * can't be told: the prescription then goes on waiting, as it might arrive a second time.
 */
async function findRegistered(filename: string, cards: readonly string[], client: ApolloClient) {
  const answers = await Promise.all(
    cards.map((cardNumber) =>
      client.query({
        query: QUERY_GET_PRESCRIPTIONS_BY_CARD,
        variables: { cardNumber },
        fetchPolicy: 'no-cache',
      }),
    ),
  );
  for (const sent of answers.flatMap(({ data }) => data?.Prescription_prescriptionsByCard ?? [])) {
    // Before it stands the sender's card, which may have been replaced since.
    if (sent?.id && sent.storage?.includes(`_${filename}`)) {
      return { id: sent.id, storage: sent.storage };
    }
  }
  return undefined;
}
