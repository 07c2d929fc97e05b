export type * from '@/records/purchase';
export type * from '@/records/statement';
export { useStatement } from './accessors';
export { balanceByCycle } from './cycles';
export type { CycleTexts } from './cycleTexts';
export {
  type DocumentState,
  deadlineOf,
  getPrescriptionLimitDays,
  hasPassed,
} from './documentRules';
export { MUTATION_RATING_PURCHASES } from './documents';
export * from './events';
export { extractConfig } from './extractConfig';
export { balanceFromCycle, type LimitHeader, renewalDay } from './limits';
export { type MassifiedBalance, massifiedBalance } from './massifiedBalance';
export { combinePurchases, extractPurchasesByCycle } from './members';
export { useHasAppBenefits, usePaymentRows } from './paymentRows';
export type { DocumentCaption } from './purchaseRow';
export {
  findSpecialLimit,
  formatShortTitleSpecialProgram,
  specialCreditsOfGroup,
} from './specialCredits';
export { useCyclesInCache, usePopulateCyclesCache } from './useCycles';
export { useFamilyStatement } from './useFamilyStatement';
export { useHomeStatement } from './useHomeStatement';
export { usePurchaseRow } from './usePurchaseRow';
export { useStatementEffects } from './useStatementEffects';
export { askStatementAhead, lastStatement } from './useStatementRequest';
