export {
  MUTATION_BIND_PRESCRIPTION,
  type Prescription,
  QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
} from './documents';
export { getNewUrlForPrescription } from './getNewUrlForPrescription';
export {
  filterPrescriptionsNotSent,
  filterUnchecked,
  findWaiting,
  isPurchase,
  isSamePurchase,
} from './lists';
export {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from './PrescriptionStore';
export { type Ending, type Sending, sending } from './sending/sending';
export { useIsOnItsWay, useSending } from './sending/useSending';
export { toTransaction } from './toTransaction';
export { useHasPrescription } from './useHasPrescription';
export { usePictureOwner } from './usePictureOwner';
export { usePictures } from './usePictures';
export { usePrescriptionEffects } from './usePrescriptionEffects';
export { usePrescriptionValidationAI } from './usePrescriptionValidationAI';
