import type { ApolloClient } from '@apollo/client';
import { cloudStorage } from '@/platform/cloud-storage';
import { logEvent } from '@/services/analytics';
import { readDate } from '@/services/dates';
import { findEntry } from '@/services/delivery';
import { MUTATION_ADD_PRESCRIPTION, QUERY_GET_PRESCRIPTIONS_BY_CARD } from '../documents';
import {
  type PictureOwner,
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from '../PrescriptionStore';

/** The person who sends, and the cards for which the pictures can be. */
export type Sender = PictureOwner & {
  /** The sender's own card. The files of the whole family are stored under it. */
  readonly ownCard: string | null | undefined;
  /** The card for pictures that were not taken for a certain card of the family. */
  readonly cardNumber: string | null | undefined;
  /** All cards of the family. An earlier attempt may have used any of them. */
  readonly familyCards: readonly string[];
};

/** Uploads a picture and registers it at the service. Fails if one of the two fails. */
export async function sendItem(
  record: PrescriptionRecord,
  { cpf, ownCard, cardNumber: chosen, familyCards }: Sender,
  client: ApolloClient,
  session: AbortSignal,
) {
  const { uuid, location, filename, status, cardNumber: takenFor } = record;
  const cardNumber = takenFor && familyCards.includes(takenFor) ? takenFor : chosen;
  if (!cpf || !ownCard || !cardNumber) throw new Error('Nobody to send the prescription for');
  const { UPLOAD_ERROR } = PRESCRIPTION_STATUS;
  if (status === UPLOAD_ERROR) {
    const others = familyCards.filter((card) => card !== cardNumber);
    const known = await findRegistered(record, cardNumber, others, client);
    if (known) return known;
  }
  // If this attempt ends early, the next one first looks whether the picture is registered already.
  await new PrescriptionStore().save({ uuid, status: UPLOAD_ERROR });

  const path = `/${cpf}/${ownCard}_${filename}`;
  await cloudStorage.setRetryTime(45_000);
  await cloudStorage.uploadFile(path, location);
  const url = await cloudStorage.getDownloadUrl(path);
  // The next request would be sent in the name of the next person who signs in.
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

const DAY = 24 * 60 * 60_000;

/**
 * Finds a prescription that an earlier attempt has registered although its answer was lost. Fails if it
 * can't find that out: the picture then waits, because sending it might register it twice.
 */
async function findRegistered(
  { filename, created_at }: PrescriptionRecord,
  card: string,
  otherCards: readonly string[],
  client: ApolloClient,
) {
  const list = async (cardNumber: string) => {
    const { data, error } = await client.query({
      query: QUERY_GET_PRESCRIPTIONS_BY_CARD,
      variables: { cardNumber },
      fetchPolicy: 'no-cache',
      // A single field of an old prescription may fail.
      errorPolicy: 'all',
    });
    const sent = data?.Prescription_prescriptionsByCard;
    if (!sent && error) throw error;
    // If no field has failed, a prescription without an address has no file.
    return sent?.filter((one) => error || one?.storage) ?? [];
  };
  // Lists of other cards may fail, for example because the service no longer knows a card.
  const lists = [list(card), ...otherCards.map((other) => list(other).catch(() => []))];
  const takenAt = created_at.getTime();
  // If a field fails at every try, the picture waits for a day, and is then sent all the same.
  const nobodyKnows = Date.now() - takenAt > DAY ? false : undefined;
  const found = findEntry((await Promise.all(lists)).flat(), (sent) => {
    if (!sent?.storage) {
      // A whole day, because the phone's clock may be fast.
      return readDate(sent?.uploadedAt)?.isBefore(takenAt - DAY) ? false : nobodyKnows;
    }
    // The card's number before the file name is not compared, as the card may have been replaced.
    return sent.storage.includes(`_${filename}`) && (sent.id ? true : nobodyKnows);
  });
  return found?.id ? { id: found.id, storage: found.storage } : undefined;
}
