import type { CurrentSale } from '@/records/purchase';
import type { Prescription } from './documents';
import {
  type PictureOwner,
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from './PrescriptionStore';

type Maybe<Value> = Value | null | undefined;

/** Whether the sale is a purchase. Without a purchase code, prescriptions are not bound to it. */
export const isPurchase = (sale: Maybe<CurrentSale>): sale is CurrentSale =>
  Boolean(sale?.purchaseCode);

/** Whether both are the same purchase, or neither is one. */
export const isSamePurchase = (one: Maybe<CurrentSale>, other: Maybe<CurrentSale>) =>
  isPurchase(one) && isPurchase(other)
    ? String(one.purchaseCode) === String(other.purchaseCode) &&
      String(one.sequenceCode) === String(other.sequenceCode)
    : isPurchase(one) === isPurchase(other);

/**
 * The owner's pictures that are not sent yet, refused ones included. With a purchase: those of this
 * purchase. Without: all, except uploaded pictures that only have to be bound to their purchase.
 */
export async function findWaiting(owner: PictureOwner, sale: Maybe<CurrentSale>) {
  const store = new PrescriptionStore().toSend().ofOwner(owner).orderByCount();
  if (isPurchase(sale)) return store.withSale(sale).find();
  return (await store.find()).filter(({ remoteId }) => remoteId === null);
}

/** The pictures that can be sent: approved, and not removed. */
export const filterPrescriptionsNotSent = (records: readonly PrescriptionRecord[]) =>
  records.filter(
    ({ statusValidationAI, status, isValid }) =>
      statusValidationAI === true && status !== PRESCRIPTION_STATUS.UPLOAD_SUCCESS && isValid(),
  );

/** The pictures without a result of the check: it still runs, or the app was closed during it. */
export const filterUnchecked = (records: readonly PrescriptionRecord[]) =>
  records.filter(
    ({ statusValidationAI, status, isValid }) =>
      statusValidationAI === null && status === PRESCRIPTION_STATUS.TO_SEND && isValid(),
  );

/** Sorts the given list, the newest first, and gives it back. */
export const sortPrescriptions = (prescriptions: Prescription[]) =>
  prescriptions.sort((one, other) => Number(other.id) - Number(one.id));
