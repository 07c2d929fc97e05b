import type { ParamsOf } from './params';

/** The old interface's wallet statement; only the balance's transactions have a screen. */
const VORNA_BENEFITS_EXTRACT_SCREEN = {
  BALANCE_TRANSACTION: 'vorna-benefits/balance-transaction',
  DETAIL: 'vorna-benefits/extract-detail',
  ALL_TRANSACTIONS: 'vorna-benefits/all-transactions',
} as const;

/** What a push message may open. */
export const VORNA_BENEFITS_FROM_PUSH = [
  VORNA_BENEFITS_EXTRACT_SCREEN.BALANCE_TRANSACTION,
] as const;

export type VornaBenefitsParams = ParamsOf<typeof VORNA_BENEFITS_EXTRACT_SCREEN>;
