import type { ApolloClient } from '@apollo/client';
import { cloudStorage } from '@/platform/cloud-storage';
import { logEvent } from '@/services/analytics';
import { MUTATION_ADD_PRESCRIPTION, QUERY_GET_PRESCRIPTIONS_BY_CARD } from '../documents';
import {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from '../PrescriptionStore';

/** Who sends, and for whom. */
export type Sender = {
  readonly cpf: string | null | undefined;
  /** Their own card: the files of the whole family are stored under it. */
  readonly ownCard: string | null | undefined;
  /** For pictures that were not taken for another card of the family. */
  readonly cardNumber: string | null | undefined;
  /** For which an earlier attempt may have been. */
  readonly familyCards: readonly string[];
};

/** Uploads one picture and registers it; fails when either does. */
export async function sendItem(
  { uuid, location, filename, status, cardNumber: takenFor }: PrescriptionRecord,
  { cpf, ownCard, cardNumber: chosen, familyCards }: Sender,
  client: ApolloClient,
  session: AbortSignal,
) {
  const cardNumber = takenFor && familyCards.includes(takenFor) ? takenFor : chosen;
  if (!cpf || !ownCard || !cardNumber) throw new Error('Nobody to send the prescription for');
  const { UPLOAD_ERROR } = PRESCRIPTION_STATUS;
  if (status === UPLOAD_ERROR) {
    const others = familyCards.filter((card) => card !== cardNumber);
    const known = await findRegistered(filename, cardNumber, others, client);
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
async function findRegistered(
  filename: string,
  card: string,
  otherCards: readonly string[],
  client: ApolloClient,
) {
  const list = async (cardNumber: string) => {
    const variables = { cardNumber };
    const query = QUERY_GET_PRESCRIPTIONS_BY_CARD;
    const { data } = await client.query({ query, variables, fetchPolicy: 'no-cache' });
    return data?.Prescription_prescriptionsByCard ?? [];
  };
  // A card of the family that the service knows no longer must not hold back everything.
  const lists = [list(card), ...otherCards.map((other) => list(other).catch(() => []))];
  for (const sent of (await Promise.all(lists)).flat()) {
    // Before it stands the sender's card, which may have been replaced since.
    if (sent?.id && sent.storage?.includes(`_${filename}`)) {
      return { id: sent.id, storage: sent.storage };
    }
  }
  return undefined;
}
