export { incentiveStatus } from './incentiveStatus';
export { storeIncentiveAcceptance, useIncentiveTermsAccepted } from './incentiveTerms';
export { EXTRACT_MODEL, type ExtractModel } from './models';
export { balanceName, benefitName } from './names';
export { pharmacyBalances } from './pharmacyBalances';
export { useAccountHolderDetails } from './useAccountHolderDetails';
