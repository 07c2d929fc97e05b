import type { CardStatement, CycleEdge, Massified } from '@/records/statement';
import { renewalDay } from './limits';

export type MassifiedBalance = {
  /** The totals of list prices, discounts and paid prices. */
  readonly totalPmc: number;
  readonly totalDiscount: number;
  readonly total: number;
  /** The day of the renewal as "DD/MM", or an empty text. */
  readonly renewal: string;
};

/** Adds up list prices, discounts and paid prices of the family's purchases in a cycle. */
export function massifiedBalance(
  statement: CardStatement,
  cycle: CycleEdge | undefined,
): MassifiedBalance {
  const members = [statement, ...(statement.dependents ?? [])];
  const purchases = members.flatMap((member) => {
    const found = member?.cycles?.edges?.find((edge) => isSamePeriod(edge, cycle));
    return found?.node?.purchases?.edges ?? [];
  });
  const sum = (value: keyof Massified) =>
    purchases.reduce((total, edge) => total + (edge?.node?.massified?.[value] ?? 0), 0);
  return {
    totalPmc: sum('pmc'),
    totalDiscount: sum('discount'),
    total: sum('productValue'),
    renewal: renewalDay(statement.credit?.validity) ?? '',
  };
}

/** Compares cycles by their dates, because each member may have different ones. */
const isSamePeriod = (one: CycleEdge | null, other: CycleEdge | undefined) =>
  Boolean(other?.node?.starts) &&
  one?.node?.starts === other?.node?.starts &&
  one?.node?.ends === other?.node?.ends;
