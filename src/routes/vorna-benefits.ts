/** The wallet's statement in the old interface. `OfStacks` tells how to open it for one balance. */
const BALANCE_TRANSACTION = 'vorna-benefits/balance-transaction';

export type VornaBenefitsParams = { [BALANCE_TRANSACTION]: undefined };
