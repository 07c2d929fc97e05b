import type { ExtractRequest } from '@/services/wallet';

/** The wallet's latest entries, of all balances. */
export const lastEntries: ExtractRequest = { limitPage: 5 };
