export { type ConsentReceipt, postConsentReceipt, sendOneTrustAgreement } from './consentReceipt';
export { oneTrustApi } from './oneTrustApi';
export { useOneTrustSendAgreements } from './useOneTrustSendAgreements';
