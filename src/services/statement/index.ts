export type * from '@/records/purchase';
export type * from '@/records/statement';
export { useCurrentSale, useStatement, useStatementError } from './accessors';
export {
  balanceByCycle,
  getNumberOfResults,
  isDisableNextMonth,
  isDisablePrevMonth,
} from './cycles';
export type { CycleTexts } from './cycleTexts';
export {
  type DocumentState,
  deadlineOf,
  getInvoiceLimitDays,
  getPrescriptionLimitDays,
  hasPassed,
  isInvoiceAllowed,
} from './documentRules';
export { MUTATION_RATING_PURCHASES } from './documents';
export * from './events';
export { balanceFromCycle, type LimitHeader, renewalDay } from './limits';
export { type MassifiedBalance, massifiedBalance } from './massifiedBalance';
export { combinePurchases, extractPurchasesByCycle } from './members';
export { type PaymentRow, useHasAppBenefits, usePaymentRows } from './paymentRows';
export type { DocumentCaption, PurchaseRow } from './purchaseRow';
export { formatShortTitleSpecialProgram } from './specialCredits';
export { useCyclesInCache, usePopulateCyclesCache } from './useCycles';
export { useFamilyStatement } from './useFamilyStatement';
export { useHomeStatement } from './useHomeStatement';
export { usePurchaseRow } from './usePurchaseRow';
export { useStatementEffects } from './useStatementEffects';
export { type StatementVariables, useStatementRequest } from './useStatementRequest';
