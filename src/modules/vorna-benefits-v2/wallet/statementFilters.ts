/*
 * Decides which loaded entries a chip lets through, and which period is requested in the first
 * place. On 8 January 2027 the period runs from 1 October 2026 to the end of January.
 */
import type { AccountStatement } from '@/records/wallet';
import { now, readDate } from '@/services/dates';

type StatementFilter = {
  label: string;
  passes: (entry: AccountStatement) => boolean;
};

const lastDays = (days: number): StatementFilter => ({
  label: `${days} dias`,
  passes: ({ incentiveDate, transactionDate }) => {
    const date = readDate(incentiveDate || transactionDate);
    // An entry exactly `days` old still passes, and so does one dated in the future. A missing or
    // unreadable date never passes.
    return date !== undefined && !date.isBefore(now().subtract(days, 'day'));
  },
});

/**
 * VornaExtract uses the labels as keys, so they must differ.
 */
export const ageFilters: readonly StatementFilter[] = [7, 15, 30, 90].map(lastDays);

/** The filters of the health incentive: movements of money, and requests. */
export const incentiveFilters: readonly StatementFilter[] = [
  { label: 'Extrato', passes: ({ transactionDate }) => Boolean(transactionDate) },
  { label: 'Status do Incentivo', passes: ({ incentiveDate }) => Boolean(incentiveDate) },
];

/** The current month and the three months before. */
export const statementPeriod = () => ({
  starts: now().subtract(3, 'month').startOf('month').toISOString(),
  ends: now().endOf('month').toISOString(),
});
