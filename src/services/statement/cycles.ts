import type { Given, GivenList } from '@/records/given';
import type { CardStatement, Cycle, CycleEdge, PaymentInfo } from '@/records/statement';

// The current cycle has the position 0, the one before it 1, and so on.

const CYCLES_AT_LEAST = 3;
const OLDEST_POSITION = 11;

/** How many cycles to load to get the cycle at this position. */
export const getNumberOfResults = (position: number) => Math.max(position + 1, CYCLES_AT_LEAST);

export const isDisablePrevMonth = (position: number) => position === OLDEST_POSITION;

export const isDisableNextMonth = (position: number) => position === 0;

export const findCycle = <Node extends Cycle>(
  edges: GivenList<Given<{ node: Node }>> | null | undefined,
  cycle: CycleEdge | null | undefined,
): Node | null | undefined => {
  const id = cycle?.node?.id;
  return id ? edges?.find((edge) => edge?.node?.id === id)?.node : undefined;
};

/** The amounts of a cycle: those of the whole family if they are known. */
export function balanceByCycle(
  statement?: CardStatement | null,
  cycle?: CycleEdge | null,
): Required<{ [Share in keyof PaymentInfo]: number }> {
  const found = findCycle(statement?.cycles?.edges, cycle);
  const { total, payroll, cash, subsidized, card } = found?.familyBalance ?? found?.balance ?? {};
  return {
    total: total ?? 0,
    payroll: payroll ?? 0,
    cash: cash ?? 0,
    subsidized: subsidized ?? 0,
    card: card ?? 0,
  };
}
