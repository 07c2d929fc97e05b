export {
  MUTATION_BIND_PRESCRIPTION,
  type Prescription,
  QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
} from './documents';
export { addError, logEvent, onUpload } from './events';

export { getNewUrlForPrescription } from './getNewUrlForPrescription';
export { filterPrescriptionsNotSent, findWaiting, isPurchase, sortPrescriptions } from './lists';
export {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
} from './PrescriptionStore';
export { type Sending, sending } from './sending/sending';
export type { Outcome } from './sending/sendPrescriptions';
export { useSending } from './sending/useSending';
export type { PrescriptionValidationAIResult } from './types';
export { type PrescriptionsRequest, usePrescriptionEffects } from './usePrescriptionEffects';
export { usePrescriptionValidationAI } from './usePrescriptionValidationAI';
