import type { CardStatement, CycleEdge, Massified } from '@/records/statement';
import { renewalDay } from './limits';

export type MassifiedBalance = {
  /** List price, discount and what was paid. */
  readonly totalPmc: number;
  readonly totalDiscount: number;
  readonly total: number;
  /** "DD/MM"; empty when there is none. */
  readonly renewal: string;
};

/** What the family's purchases of a cycle came to, seen from the price list. */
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

/** The dates decide here: members may have cycles of their own. */
const isSamePeriod = (one: CycleEdge | null, other: CycleEdge | undefined) =>
  Boolean(other?.node?.starts) &&
  one?.node?.starts === other?.node?.starts &&
  one?.node?.ends === other?.node?.ends;
