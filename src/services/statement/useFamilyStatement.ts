import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { CardStatement, CycleEdge } from '@/records/statement';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useLatest } from '@/services/timing';
import { useStatement } from './accessors';
import { findCycle, getNumberOfResults, isDisableNextMonth, isDisablePrevMonth } from './cycles';
import { describeCycle } from './cycleTexts';
import { getPrescriptionLimitDays } from './documentRules';
import { onChangeMonth } from './events';
import { combinePurchases, extractPurchasesByCycle } from './members';
import { useCyclesInCache, usePopulateCyclesCache } from './useCycles';
import { useStatementEffects } from './useStatementEffects';

/**
 * The purchases of the family in one cycle. Screens have to call `reload` each time they get the focus;
 * nothing is loaded before. `onLoadOlder` is called when the user selects a cycle that is not loaded.
 */
export function useFamilyStatement(onLoadOlder?: () => void) {
  const [{ beneficiary, company }, { updateBeneficiary }] = useBeneficiaryService();
  const { getCyclesFromApi, loading: areCyclesLoading } = usePopulateCyclesCache();
  const { getStatementFromApi, loading: isStatementLoading, ...own } = useStatementEffects();
  const { cycles, isKnown: areCyclesKnown } = useCyclesInCache();
  const { statement: shared } = useStatement();
  const [selected, setSelected] = useState(0);
  /** The position of the oldest cycle that was selected so far. */
  const [depth, setDepth] = useState(0);
  const [hasBegun, setBegun] = useState(false);
  const [askedFor, setAskedFor] = useState<string>();

  const last = Math.max((cycles?.length ?? 0) - 1, 0);
  const position = Math.min(selected, last);
  const cycle = cycles?.[position];
  const cycleId = cycle?.node?.id ?? undefined;

  const isOfActiveCard = own.statementResponse?.cardNumber === beneficiary.activeCard?.number;
  const response = isOfActiveCard ? own.statementResponse : null;
  // The newest statement. If an older answer has more cycles, they are added.
  const hasCycle = (one: CardStatement | null) => Boolean(findCycle(one?.cycles?.edges, cycle));
  const withCycle = hasCycle(shared) || !hasCycle(response) ? null : response;
  const statement = useMemo(() => {
    if (!withCycle) return shared;
    return { ...shared, cycles: withCycle.cycles, dependents: withCycle.dependents };
  }, [shared, withCycle]);
  const hasNothingYet = areCyclesKnown && cycles?.length === 0 && Boolean(statement.cardNumber);
  const cardNumber = beneficiary.activeCard?.number;
  const isKnown = !cardNumber || hasNothingYet || hasCycle(statement);
  const isMissing = Boolean(response && cycleId) && !isKnown && askedFor !== cycleId;

  // Every load brings the newest cycles. An older cycle is loaded once, when it is selected.
  useEffect(() => {
    if (!isMissing || isStatementLoading) return;
    setAskedFor(cycleId);
    setDepth(position);
    onLoadOlder?.();
    getStatementFromApi(beneficiary, getNumberOfResults(position));
  }, [
    isMissing,
    isStatementLoading,
    cycleId,
    getStatementFromApi,
    beneficiary,
    position,
    onLoadOlder,
  ]);

  useLogOfCycles(cycle);

  const select = useCallback((next: number) => {
    setSelected(next);
    setAskedFor(undefined);
  }, []);

  const latest = useLatest({ beneficiary, position, depth, updateBeneficiary });
  const askedCard = useRef(cardNumber);
  const reload = useCallback(
    (at?: number) => {
      const { beneficiary, position, depth, updateBeneficiary } = latest.current;
      const reached = at ?? Math.max(depth, position);
      select(at ?? position);
      setDepth(reached);
      setBegun(true);
      askedCard.current = beneficiary.activeCard?.number;
      updateBeneficiary();
      getCyclesFromApi(beneficiary.activeCard?.number);
      getStatementFromApi(beneficiary, getNumberOfResults(reached));
    },
    [latest, select, getCyclesFromApi, getStatementFromApi],
  );
  // The person's new data may name another card than the one that was asked about. A sign-out leaves none.
  useEffect(() => {
    if (hasBegun && cardNumber && cardNumber !== askedCard.current) reload();
  }, [hasBegun, cardNumber, reload]);

  const days = getPrescriptionLimitDays(company);
  const members = useMemo(() => purchasesIn(statement, cycle, days), [statement, cycle, days]);
  const isLoading = areCyclesLoading || isStatementLoading;

  return {
    /** Whether the selected cycle can be shown. It stays visible while it is loaded again. */
    status: statusOf({ isKnown, isLoading: isLoading || isMissing || !hasBegun }),
    isLoading,
    /** Whether the last load failed, so that the shown data may be old. */
    isOutdated: own.hasFailed && !isStatementLoading,
    /** The purchases of each family member, the card's owner first. */
    members,
    /** The whole statement from which `members` is made. */
    statement,
    /** Whether the stored cycles have been read. */
    areCyclesRead: areCyclesKnown || cycles === null,
    /** The selected cycle. Undefined if the card has no cycles yet. */
    cycle,
    cycleTexts: describeCycle(cycle, position),
    /** `selectOlder` and `selectNewer` move by one cycle. Undefined if there is no such cycle. */
    selectOlder:
      position < last && !isDisablePrevMonth(position) ? () => select(position + 1) : undefined,
    selectNewer: isDisableNextMonth(position) ? undefined : () => select(position - 1),
    /** Loads everything again. Selects the cycle at a position if one is given. */
    reload,
  };
}

type Knowledge = { isKnown: boolean; isLoading: boolean };

function statusOf({ isKnown, isLoading }: Knowledge): 'ready' | 'loading' | 'failed' {
  if (isKnown) return 'ready';
  return isLoading ? 'loading' : 'failed';
}

const purchasesIn = (
  statement: CardStatement,
  cycle: CycleEdge | undefined,
  prescriptionSendingDeadlineInDays: number,
) =>
  combinePurchases(extractPurchasesByCycle(statement, cycle), {
    prescriptionSendingDeadlineInDays,
  });

function useLogOfCycles(cycle: CycleEdge | undefined) {
  const node = useLatest(cycle?.node);
  const id = cycle?.node?.id;
  useEffect(() => {
    if (!id) return;
    onChangeMonth({
      screen: 'Extract',
      trigger: 'onChangeCycle',
      message: 'Disparando troca de mes',
      cycleData: node.current,
    });
  }, [id, node]);
}
