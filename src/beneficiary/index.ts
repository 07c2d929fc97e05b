export {
  type BeneficiaryActions,
  BeneficiaryContext,
  type BeneficiaryState,
  useBeneficiaryService,
} from './BeneficiaryContext';
export { BeneficiaryContextProvider } from './BeneficiaryContextProvider';
export {
  customBenefitsHTML,
  type GroupIds,
  isBeneficiaryVorna,
  isPharmacyAuthorized,
} from './companyFlags';
export {
  BENEFICIARY_FRAGMENT,
  MUTATION_UPDATE_PROFILE_ADMIN,
  PERSON_FRAGMENT,
  QUERY_BENEFICIARY_PROFILES_BY_IDENTITY,
} from './legacyDocuments';
export type { ProfileStatus } from './profileStatus';
export type * from './types';
export { useResetContext } from './useResetContext';
