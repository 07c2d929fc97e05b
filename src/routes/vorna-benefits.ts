/**
 * No screen uses this yet. The names for the wallet's statement in the old interface. `OfStacks` tells
 * how to open it for one balance. `DETAIL` and `ALL_TRANSACTIONS` have no screen.
 */
export const VORNA_BENEFITS_EXTRACT_SCREEN = {
  MAIN: 'vorna-benefits',
  BALANCE_TRANSACTION: 'vorna-benefits/balance-transaction',
  DETAIL: 'vorna-benefits/extract-detail',
  ALL_TRANSACTIONS: 'vorna-benefits/all-transactions',
} as const;

export type VornaBenefitsParams = {
  [VORNA_BENEFITS_EXTRACT_SCREEN.BALANCE_TRANSACTION]: undefined;
};
