import type { ApolloClient } from '@apollo/client';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { AccountStatement } from '@/records/wallet';
import { findEntry } from '@/services/delivery';
import type { VariablesOf } from '@/services/graphql/schemas';
import { isSameName } from '@/services/text';
import { readExtract } from '@/services/wallet';
import { MUTATION_SEND_INCENTIVE_DOCUMENTS } from '../documents';
import { requestsOf } from '../request/requestsOf';

export type Documents = VariablesOf<typeof MUTATION_SEND_INCENTIVE_DOCUMENTS>;

/** A request that was sent. The phone keeps these details to find it in the wallet's statement. */
export type SentDocuments = {
  /** A hash of the receipt's address, because the address opens without a sign-in. */
  readonly receipt: string;
  readonly merchantName: string;
  /** The numbers of the requests that were in the statement before. Null stands for a missing number. */
  readonly earlierIds: readonly (string | null)[];
};

type Options = {
  beneficiaryId: string | null | undefined;
  /** The incentive's balance. Without it, the statement has the entries of all balances. */
  balanceId: string | null | undefined;
};

/** Sends a person's requests for the incentive with documents, once for each receipt. */
export function documentRequests(client: ApolloClient, { beneficiaryId, balanceId }: Options) {
  const readStatement = () => readExtract(client, { balanceId });

  /** Whether one of the entries is the request that was sent. Fails if nobody knows. */
  const isListed = async (
    entries: readonly (AccountStatement | null)[],
    sent: SentDocuments,
    sentAt: number,
  ) => {
    const isSent = (entry: AccountStatement | null) => isRequest(entry, sent, sentAt);
    try {
      return Boolean(findEntry(entries, isSent));
    } catch {
      // An entry may fail at every load, even its date. An old one must not keep people from asking, so the
      // gateway leaves it out. After a week this also holds for a request whose end isn't known.
      const since = Math.max(sentAt, Date.now() - WEEK) - DAY;
      const period = { starts: textOf(since), ends: textOf(Date.now() + WEEK) };
      return Boolean(findEntry(await readExtract(client, { balanceId, ...period }), isSent));
    }
  };

  const { settle, end, send } = requestsOf<SentDocuments>({
    form: 'documents',
    beneficiaryId,
    hasArrived: async (sent, sentAt) => isListed(await readStatement(), sent, sentAt),
  });

  return {
    settle,
    /**
     * Gives whether the request has arrived, and fails if nobody knows. Gives the request before it, and
     * sends nothing, if that has arrived but the user doesn't know it: it may have been for this purchase.
     * Call `end` when the user knows.
     */
    send: async (documents: Documents): Promise<boolean | SentDocuments> => {
      const { receiptUrl, merchantName } = documents;
      const receipt = bytesToHex(sha256(utf8ToBytes(receiptUrl)));
      const earlier = await settle();
      if (earlier && earlier.receipt !== receipt) return earlier;
      if (earlier) {
        await end();
        return true;
      }

      const entries = await readStatement();
      const earlierIds = entries
        .filter((entry) => !isMovement(entry))
        .map((entry) => entry?.incentiveFriendlyId ?? null);
      const details = { receipt, merchantName, earlierIds };
      // A request of today whose number is missing could be taken for the new one later.
      if (await isListed(entries, details, Date.now())) throw new Error('A number was missing');
      return send(details, async () => {
        const mutation = MUTATION_SEND_INCENTIVE_DOCUMENTS;
        const { data } = await client.mutate({ mutation, variables: documents });
        return data?.VornaWallet_requestIncentive;
      });
    },
    end,
  };
}

const DAY = 24 * 60 * 60_000;
const WEEK = 7 * DAY;

const textOf = (time: number) => new Date(time).toISOString();

/**
 * Whether an entry of the statement is the request that was sent: a new one for the same shop. Gives
 * undefined if nobody knows, because a field of the entry has failed.
 */
export function isRequest(
  entry: AccountStatement | null,
  { merchantName, earlierIds }: SentDocuments,
  sentAt: number,
): boolean | undefined {
  if (!entry) return undefined;
  const { merchantName: shop, incentiveFriendlyId: id, incentiveDate, transactionDate } = entry;
  const isOfOtherShop = typeof shop === 'string' && !isSameName(shop, merchantName);
  if (isMovement(entry) || isOfOtherShop || (id && earlierIds.includes(id))) return false;

  // The phone's clock may be wrong, so the date only counts if the numbers don't tell.
  const isDateNeeded = !id || earlierIds.includes(null);
  const date = Date.parse(incentiveDate ?? transactionDate ?? '');
  if (isDateNeeded && date < sentAt - DAY) return false;
  const isUnclear = !id || typeof shop !== 'string' || (isDateNeeded && Number.isNaN(date));
  return isUnclear ? undefined : true;
}

/** Whether an entry is a movement of money and no request, such as a purchase. */
const isMovement = (entry: AccountStatement | null) =>
  typeof entry?.transactionValue === 'number' &&
  !(entry.incentiveStatus || entry.incentiveFriendlyId || entry.incentiveDate);
