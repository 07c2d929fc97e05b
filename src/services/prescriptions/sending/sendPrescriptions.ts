import type { ApolloClient } from '@apollo/client';
import type { CurrentSale } from '@/records/purchase';
import { logEvent, reportFailure } from '@/services/analytics';
import { getClient } from '@/services/graphql';
import { MUTATION_BIND_PRESCRIPTION } from '../documents';
import { onUpload } from '../events';
import { filterPrescriptionsNotSent, isPurchase } from '../lists';
import {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from '../PrescriptionStore';
import { toTransaction } from '../toTransaction';
import { type Sender, sendItem } from './sendItem';

/** The data for a run, taken when the button is pressed, because the screen may change later. */
export type Shipment = {
  /** The pictures of the summary. Those that the check has refused are not sent. */
  readonly records: readonly PrescriptionRecord[];
  /** The purchase to which the prescriptions belong, if there is one. */
  readonly sale: CurrentSale | null | undefined;
  readonly sender: Sender;
  /** Aborted at the end of the session. */
  readonly session: AbortSignal;
};

export type Outcome = {
  /** The number of sent prescriptions. If they are sent for a purchase, they are bound to it, too. */
  readonly sent: number;
  readonly failed: number;
  /** The number of prescriptions that are uploaded but not bound to their purchase yet. */
  readonly unbound: number;
};

type Registration = { readonly id: string; readonly storage: string | null | undefined };

/** Uploads and registers the pictures one after another, then binds them to their purchase. */
export async function sendPrescriptions({
  records,
  sale,
  sender,
  session,
}: Shipment): Promise<Outcome> {
  const client = getClient('upload');
  const purchase = isPurchase(sale) ? sale : null;
  /** The ids of the new prescriptions, by the pictures' `uuid`. One request binds them all. */
  const added = new Map<string, string>();
  /** The prescriptions of each request. An earlier one has its own, which fails if it was removed since. */
  const bindings = [added];
  let sent = 0;
  let failed = 0;

  if (purchase) {
    logEvent('envio_receita_medica', {
      status_envio: 'INICIADO',
      id_compra: purchase.purchaseCode,
      data_envio: purchase.purchaseDate,
    });
  }
  for (const record of await stillWaiting(records)) {
    // The user may have removed the picture meanwhile.
    if (session.aborted || !record.isValid()) continue;
    if (record.remoteId !== null) {
      bindings.push(new Map([[record.uuid, String(record.remoteId)]]));
      continue;
    }
    logEvent('handleSendPrescriptionStart');
    const registration = await register(record, sender, client, session);
    if (!registration) failed += 1;
    else if (purchase) added.set(record.uuid, registration.id);
    else sent += 1;
    await note(record, registration);
  }

  let unbound = 0;
  for (const toBind of bindings) {
    if (!purchase || toBind.size === 0 || session.aborted) continue;
    try {
      const transaction = toTransaction(purchase);
      const variables = { prescriptionsIDs: [...toBind.values()], transaction };
      await client.mutate({ mutation: MUTATION_BIND_PRESCRIPTION, variables });
    } catch (failure) {
      logEvent('bindPrescription onError');
      logEvent('erro bindUploadedPrescriptions');
      reportFailure(failure);
      unbound += toBind.size;
      continue;
    }
    sent += toBind.size;
    const status = PRESCRIPTION_STATUS.UPLOAD_SUCCESS;
    for (const uuid of toBind.keys()) {
      // If saving fails, the next run binds the prescription again, which does no harm.
      await new PrescriptionStore().save({ uuid, status }).catch(reportFailure);
    }
  }
  return { sent, failed, unbound };
}

/** Reads the records again, because the given list may be older than the last run. */
async function stillWaiting(listed: readonly PrescriptionRecord[]) {
  const waiting = await new PrescriptionStore().toSend().find();
  return filterPrescriptionsNotSent(listed).flatMap(
    ({ uuid }) => waiting.find((record) => record.uuid === uuid) ?? [],
  );
}

async function register(
  record: PrescriptionRecord,
  sender: Sender,
  client: ApolloClient,
  session: AbortSignal,
): Promise<Registration | undefined> {
  const registration = await sendItem(record, sender, client, session).catch((failure) => {
    reportFailure(failure);
    return undefined;
  });
  const { created_at, uploadedAt, uuid, filename, location, status } = record;
  onUpload({
    status: registration ? 'SUCCESS' : 'ERROR',
    item: {
      createAt: created_at,
      updaloadedAt: uploadedAt,
      uuid,
      filename,
      location,
      status,
      purchaseCode: record.purchaseCode,
      purchaseDate: record.purchaseDate,
    },
    // Without the address's query, with which anybody could open the prescription.
    uploadData: registration
      ? { ...registration, storage: registration.storage?.split('?')[0] }
      : null,
  });
  return registration;
}

/** Saves the result. A purchase's picture still has to be bound to it; any other picture is done. */
async function note(
  { uuid, purchaseCode }: PrescriptionRecord,
  registration: Registration | undefined,
) {
  const { UPLOAD_SUCCESS, UPLOAD_ERROR } = PRESCRIPTION_STATUS;
  try {
    await new PrescriptionStore().save({
      uuid,
      status: registration && !purchaseCode ? UPLOAD_SUCCESS : UPLOAD_ERROR,
      uploadedAt: new Date(),
      ...(registration && {
        remoteId: Number.parseInt(registration.id, 10),
        source: registration.storage,
      }),
    });
  } catch (failure) {
    logEvent('onUpload');
    reportFailure(failure);
  }
}
