/** The old interface's wallet statement. Its stack can be opened on one balance, too: see `OfStacks`. */
const BALANCE_TRANSACTION = 'vorna-benefits/balance-transaction';

/** What a push message may open. */
export const VORNA_BENEFITS_FROM_PUSH = [BALANCE_TRANSACTION] as const;

export type VornaBenefitsParams = { [BALANCE_TRANSACTION]: undefined };
