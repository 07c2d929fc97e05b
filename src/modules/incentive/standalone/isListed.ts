import type { AccountStatement } from '@/records/wallet';
import { isSameName } from '@/services/text';

/** A request that was sent. The phone keeps these details to find it in the wallet's statement. */
export type SentDocuments = {
  readonly receiptUrl: string;
  readonly merchantName: string;
  /** The numbers of the requests that were in the statement before. */
  readonly earlierIds: readonly AccountStatement['incentiveFriendlyId'][];
};

/** Whether the statement has the request: a new one for the same shop. */
export const isListed = (
  entries: readonly AccountStatement[],
  { merchantName, earlierIds }: SentDocuments,
) =>
  entries.some(
    (entry) =>
      entry.incentiveStatus &&
      // Without its number, an old request can't be told from the new one.
      entry.incentiveFriendlyId &&
      !earlierIds.includes(entry.incentiveFriendlyId) &&
      isSameName(entry.merchantName, merchantName),
  );
