export { postConsentReceipt } from './consentReceipt';
export { useOneTrustSendAgreements } from './useOneTrustSendAgreements';
