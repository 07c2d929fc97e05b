/*
 * Uploads a photo from the phone and describes the stored file for a request. Both exported
 * functions go through one helper and then add their own status, and the prescription also gets a
 * fresh uuid. A failed upload rejects through to the caller.
 */
import type { Beneficiary } from '@/records/beneficiary';
import { FirebaseApp } from '@/services/firebase';
import { uuid } from '@/services/text';

/** A file that was uploaded for a request. */
type IncentiveDocument = {
  /** The file's path on this phone. */
  readonly path: string;
  readonly name: string;
  readonly bucketUrl: string;
  readonly status: 'EDIT' | 'DONE';
  readonly uuid?: string;
};

type Upload = (path: string | null, owner: Beneficiary) => Promise<IncentiveDocument | undefined>;

export const uploadIncentivePrescriptionPhoto: Upload = async (path, owner) => {
  const stored = await store(path, owner, 'healthPrescriptionPhoto');
  return stored && { ...stored, uuid: uuid(), status: 'EDIT' };
};

export const uploadIncentiveInvoicePhoto: Upload = async (path, owner) => {
  const stored = await store(path, owner, 'healthInvoicePhoto');
  return stored && { ...stored, status: 'DONE' };
};

async function store(path: string | null, { id, activeCard }: Beneficiary, folder: string) {
  // No path means no upload: the undefined passes through the `stored &&` of the callers, so they
  // add no status to it.
  if (path === null) return undefined;
  const owner = { id, cardNumber: activeCard?.number };
  const { name, bucketUrl } = await new FirebaseApp().uploadToFirestore(path, owner, folder);
  return { path, name, bucketUrl };
}
