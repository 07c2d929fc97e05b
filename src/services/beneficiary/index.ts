export type * from '@/records/beneficiary';
export type { FamilyCard } from '@/records/card';
export { AppStateProvider, useAppState } from './AppState';
export { useCompanyRules, useCompanyRulesByAppBenefits, useExtractRules } from './accessors';
export type * from './appStateTypes';
export {
  type BeneficiaryActions,
  BeneficiaryContext,
  type BeneficiaryState,
  useBeneficiaryService,
} from './BeneficiaryContext';
export { BeneficiaryContextProvider } from './BeneficiaryContextProvider';
export { getParameter, isSwitchedOn } from './companyFlags';
export {
  BENEFICIARY_FRAGMENT,
  MUTATION_UPDATE_PROFILE_ADMIN,
  PERSON_FRAGMENT,
  QUERY_BENEFICIARY_PROFILES_BY_IDENTITY,
} from './documents';
export {
  getBeneficiaryFamilyInfo,
  getBeneficiaryFirstName,
  getCardLastNumbers,
  getRootBeneficiary,
} from './familyCards';
export { profileState } from './profileState';
export type { ProfileStatus } from './profileStatus';
export { RefundStateProvider, useRefundState } from './RefundState';
export * from './rules';
export { useResetContext } from './useResetContext';
export { useRouteContext } from './useRouteContext';
