export type { Prescription } from './documents';
export { addError, logEvent } from './events';
export { filterPrescriptionsNotSent, findWaiting, isPurchase, sortPrescriptions } from './lists';
export {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from './PrescriptionStore';
export { sending } from './sending/sending';
export type { Outcome } from './sending/sendPrescriptions';
export { useSending } from './sending/useSending';
export { usePrescriptionEffects } from './usePrescriptionEffects';
export { usePrescriptionValidationAI } from './usePrescriptionValidationAI';
