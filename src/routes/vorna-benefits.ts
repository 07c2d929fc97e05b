/** The old interface's wallet statement. Its stack can be opened on one balance, too: see `OfStacks`. */
const BALANCE_TRANSACTION = 'vorna-benefits/balance-transaction';

export type VornaBenefitsParams = { [BALANCE_TRANSACTION]: undefined };
