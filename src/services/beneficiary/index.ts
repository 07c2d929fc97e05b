export type * from '@/records/beneficiary';
export { useCompanyRules, useCompanyRulesByAppBenefits, useExtractRules } from './accessors';
export { useBeneficiaryService } from './BeneficiaryContext';
export { BeneficiaryContextProvider } from './BeneficiaryContextProvider';
export { getParameter, isSwitchedOn } from './companyFlags';
export { CREATE_TEMPORARY_CARD, MUTATION_UPDATE_PROFILE_ADMIN } from './documents';
export {
  getBeneficiaryFamilyInfo,
  getBeneficiaryFirstName,
  getCardLastNumbers,
  getRootBeneficiary,
} from './familyCards';
export { profileState } from './profileState';
export * from './rules';
export { selectedUser } from './selectedUser';
export { useResetContext } from './useResetContext';
export { combineCards, formatUserCard, translateEnumGender, type UserCard } from './userCards';
