import type { PaymentInfo, SpecialCredit, StatementCredit } from '@/records/statement';
import { readDate } from '@/services/dates';
import {
  findSpecialLimit,
  formatShortTitleSpecialProgram,
  specialCreditsOfGroup,
} from './specialCredits';

/** A limit of the current cycle. Values that the statement doesn't have are undefined. */
export type LimitHeader = {
  readonly title: string;
  /** The limit in reais. */
  readonly amount?: number;
  /** The amount that was spent. */
  readonly balance?: number;
  /** The day on which the limit is renewed, as "DD/MM". */
  readonly validity?: string;
  /** The amount that the company paid in the cycle. Only the main limit has it. */
  readonly subsidized?: number;
  /** The amount that the beneficiary paid in the cycle. Only the main limit has it. */
  readonly payroll?: number;
};

type CycleBalances = {
  readonly familyBalance?: PaymentInfo | null;
  readonly balance?: PaymentInfo | null;
};

type LimitOptions = {
  readonly groupId?: string | null;
  readonly hasSpecialLimit?: boolean;
};

/** The day after the last day of the credit, as "DD/MM". */
export const renewalDay = (validity?: string | null) =>
  readDate(validity)?.add(1, 'day').format('DD/MM');

/** The limits of the current cycle: the main limit, then the special credits that may be shown. */
export function balanceFromCycle(
  cycle: CycleBalances,
  credit?: StatementCredit | null,
  { groupId, hasSpecialLimit }: LimitOptions = {},
): LimitHeader[] {
  const validity = renewalDay(credit?.validity);
  const shares = cycle.familyBalance || cycle.balance;
  const main = {
    title: 'Limite principal',
    ...spentOf(credit?.amount, credit?.balance),
    ...(shares && {
      subsidized: shares.subsidized ?? 0,
      payroll: (shares.cash ?? 0) + (shares.payroll ?? 0),
    }),
    validity,
  };
  const headerOf = (special: SpecialCredit): LimitHeader => ({
    title: formatShortTitleSpecialProgram(special.specialTitle),
    ...spentOf(special.specialAmount, special.specialbalance),
    validity,
  });

  const specialLimit = hasSpecialLimit && findSpecialLimit(credit);
  const specials = specialLimit ? [specialLimit] : specialCreditsOfGroup(credit, groupId);
  return [main, ...specials.map(headerOf)];
}

const spentOf = (amount?: number | null, left?: number | null) => ({
  amount: amount ?? undefined,
  balance: amount == null || left == null ? undefined : amount - left,
});
