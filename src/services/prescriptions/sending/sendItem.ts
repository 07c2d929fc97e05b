import type { ApolloClient } from '@apollo/client';
import { cloudStorage } from '@/platform/cloud-storage';
import { logEvent } from '@/services/analytics';
import { MUTATION_ADD_PRESCRIPTION } from '../documents';
import type { PrescriptionRecord } from '../PrescriptionStore';

/** Who sends, and for which card. */
export type Sender = {
  readonly cpf: string | null | undefined;
  /** Their own card: the files of the whole family are stored under it. */
  readonly ownCard: string | null | undefined;
  readonly cardNumber: string | null | undefined;
};

/** Uploads one picture and registers it; fails when either does. */
export async function sendItem(
  { location, filename }: PrescriptionRecord,
  { cpf, ownCard, cardNumber }: Sender,
  client: ApolloClient,
  session: AbortSignal,
) {
  if (!cpf || !ownCard || !cardNumber) throw new Error('Nobody to send the prescription for');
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
