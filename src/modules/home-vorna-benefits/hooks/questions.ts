import type { ExtractRequest } from '@/services/wallet';

/** The request for the newest entries of all balances of the wallet. */
export const lastEntries: ExtractRequest = { limitPage: 5 };
