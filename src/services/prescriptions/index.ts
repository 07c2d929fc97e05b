export type { Prescription } from './documents';
export { addError, logEvent } from './events';
export {
  filterPrescriptionsNotSent,
  filterUnchecked,
  findWaiting,
  isPurchase,
  sortPrescriptions,
} from './lists';
export {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from './PrescriptionStore';
export { type Ending, sending } from './sending/sending';
export { useSending } from './sending/useSending';
export { useHasPrescription } from './useHasPrescription';
export { usePrescriptionEffects } from './usePrescriptionEffects';
export { usePrescriptionValidationAI } from './usePrescriptionValidationAI';
