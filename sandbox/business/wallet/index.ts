/*
 * Answers the GraphQL fields of the benefits wallet. Most of them find the wallet through
 * walletOf, which fails with 404 for a person without one, and return a part of it unchanged. The
 * statements can also be filtered and split into pages. The fields for registration and gift cards
 * return fixed or newly made answers and store nothing.
 */
import { type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import type { Domain } from '../domain';
import { benefitCode, dateOf } from './data';
import { walletOf } from './walletOf';

/**
 * The filters add up: an entry must match all that are given. Pages count from 1.
 */
interface StatementsInput {
  startPeriod: string;
  endPeriod: string;
  limit?: number | null;
  page?: number | null;
  benefitType?: string | null;
  balanceId?: string | null;
}

/** The benefits wallet of the signed-in person. */
const fields: Fields = {
  VornaWallet_balanceAccountGroups: (_: unknown, context) => walletOf(context).balanceAccountGroup,

  VornaWallet_accountStatements({ input }: { input?: StatementsInput | null }, context) {
    const { statements } = walletOf(context);
    // Without input the whole list is returned, with no limit of 100.
    if (!input) return statements;
    const from = moment(input.startPeriod) ?? Number.NEGATIVE_INFINITY;
    const to = moment(input.endPeriod) ?? Number.POSITIVE_INFINITY;
    // Both ends of the period belong to it. The filter keeps the order, so the first page has the
    // newest entries.
    const chosen = statements.filter((entry) => {
      const date = dateOf(entry);
      return (
        date >= from &&
        date <= to &&
        (!input.benefitType || entry.benefitType === benefitCode(input.benefitType)) &&
        (!input.balanceId || entry.balanceAccountId === input.balanceId)
      );
    });
    const limit = input.limit ?? 100;
    // Page 3 with a limit of 20 starts at (3 - 1) * 20 = 40 and ends before 60. Page 0 or a
    // negative page counts as page 1.
    const start = (Math.max(input.page ?? 1, 1) - 1) * limit;
    return chosen.slice(start, start + limit);
  },

  VornaWallet_accountHolderDetails({ document }: { document: string }, context) {
    // The document must equal the person's own CPF exactly as it is stored.
    if (document !== signedIn(context.world, context.claims).cpf) {
      throw new GatewayError('Forbidden resource', { statusCode: 403 });
    }
    return walletOf(context).accountHolder;
  },

  VornaWallet_incentiveBalanceByCurrentMonth: (_: unknown, context) => walletOf(context).incentive,

  VornaWallet_preRegister: () => created(),
  VornaWallet_updateGiftCardRequestUserDataByCardId: () => created(),
  VornaWallet_findPreRegisterByEmail: () => null,
  VornaWallet_giftCardRequests: () => ({ items: [] }),
};

export const wallet: Domain = { fields };

/** Reads the start or end of a period. An empty text means no limit. */
function moment(text: string): number | undefined {
  if (text === '') return undefined;
  const time = Date.parse(text);
  // NaN would make every date comparison false and give an empty list, so a bad date is reported
  // instead.
  if (Number.isNaN(time)) throw new GatewayError(`Invalid date: ${text}`, { statusCode: 400 });
  return time;
}

/**
 * The id is the current time in milliseconds, and nothing remembers it.
 */
const created = () => ({ id: String(Date.now()), createdAt: new Date().toISOString() });
