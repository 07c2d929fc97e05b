import type { StatementVariables } from '@/services/statement';
import type { ExtractRequest } from '@/services/wallet';

/** The wallet's latest entries, of all balances. */
export const lastEntries: ExtractRequest = { limitPage: 5 };

/** The pharmacy benefit's, with its credit. */
export const lastStatement = (cardNumber: string): StatementVariables => ({
  cardNumber,
  pagination: { first: 3, after: null },
});
