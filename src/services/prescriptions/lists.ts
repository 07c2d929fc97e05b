import type { CurrentSale } from '@/records/purchase';
import type { Prescription } from './documents';
import {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from './PrescriptionStore';

type Maybe<Value> = Value | null | undefined;

/** A sale without a purchase code is no purchase: what is sent then is bound to nothing. */
export const isPurchase = (sale: Maybe<CurrentSale>): sale is CurrentSale =>
  Boolean(sale?.purchaseCode);

/**
 * The person's pictures that wait, refused ones included: the purchase's own, and without one all of
 * them but those that only their purchase doesn't know of yet.
 */
export async function findWaiting(cpf: Maybe<string>, sale: Maybe<CurrentSale>) {
  const store = new PrescriptionStore().toSend().ofPerson(cpf).orderByCount();
  if (isPurchase(sale)) return store.withSale(sale).find();
  return (await store.find()).filter(({ remoteId }) => remoteId === null);
}

/** Those that can be sent: approved, and still there. */
export const filterPrescriptionsNotSent = (records: readonly PrescriptionRecord[]) =>
  records.filter(
    ({ statusValidationAI, status, isValid }) =>
      statusValidationAI === true && status !== PRESCRIPTION_STATUS.UPLOAD_SUCCESS && isValid(),
  );

/** Those whose check has not ended: the app was closed meanwhile, or it still goes on. */
export const filterUnchecked = (records: readonly PrescriptionRecord[]) =>
  records.filter(
    ({ statusValidationAI, status, isValid }) =>
      statusValidationAI === null && status === PRESCRIPTION_STATUS.TO_SEND && isValid(),
  );

/** Sorts the list itself, newest first, and gives it back. */
export const sortPrescriptions = (prescriptions: Prescription[]) =>
  prescriptions.sort((one, other) => Number(other.id) - Number(one.id));
