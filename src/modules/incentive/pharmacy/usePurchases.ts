import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect } from '@/services/navigation';
import {
  getPrescriptionLimitDays,
  useCyclesInCache,
  useStatement,
  useStatementEffects,
} from '@/services/statement';
import { useLatest } from '@/services/timing';
import { QUERY_INCENTIVE_PHARMACY_ALREADY_SENT } from '../documents';
import { purchaseAlreadySent, purchasesToAskFor, type SentIncentives } from './purchases';

const CYCLES = 4;

/** Loads the purchases for which the incentive can be requested, each time the screen is shown. */
export function usePurchases() {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { statement } = useStatement();
  const { cycles, isKnown } = useCyclesInCache();
  const { getStatementFromApi, loading, hasFailed } = useStatementEffects();
  const { sent, loadSent } = useSentIncentives();

  const latest = useLatest(beneficiary);
  /** Whether the first load has ended. Until then the screen shows that it is loading, not that it failed. */
  const [isAnswered, setIsAnswered] = useState(false);
  const load = useCallback(() => {
    void getStatementFromApi(latest.current, CYCLES).then(() => setIsAnswered(true));
  }, [getStatementFromApi, latest]);
  useFocusEffect(load);

  // The cycles are missing if they have failed, but also for a new card.
  const isNew = isAnswered && !loading && !hasFailed;
  const hasCycles = Boolean(statement.cardNumber) && (Boolean(statement.cycles) || isNew);
  const isLoaded = hasCycles && (cycles === null || isKnown);
  // People who wait for their first card have no purchases.
  const isReady = isLoaded || !beneficiary.activeCard?.number;
  const days = getPrescriptionLimitDays(company);
  const members = useMemo(
    () =>
      isReady
        ? purchasesToAskFor({ statement, cycles, sent, prescriptionSendingDeadlineInDays: days })
        : undefined,
    [isReady, statement, cycles, sent, days],
  );
  return { members, loading: loading || !isAnswered, load, loadSent };
}

/** The earlier requests that could be read. The list is empty until they are loaded. */
function useSentIncentives() {
  const client = useApolloClient();
  const [sent, setSent] = useState<SentIncentives>([]);

  /** Fails if the requests can't be loaded, or if nobody knows whether one is for these purchases. */
  const loadSent = useCallback(
    async (codes: readonly (string | null)[] = []) => {
      const { data, error } = await client.query({
        query: QUERY_INCENTIVE_PHARMACY_ALREADY_SENT,
        fetchPolicy: 'no-cache',
        // A field of an old request may fail at every load.
        errorPolicy: 'all',
      });
      const received = data?.VornaWallet_pharmacyBenefitIncentivesAlreadySent;
      if (error && !received) throw error;
      const entries = received ?? [];
      const incomplete = error
        ? entries.filter((one) => !one?.purchaseCode || !one.incentiveStatus)
        : [];
      const known = entries.filter((one) => !incomplete.includes(one));
      setSent(known);
      // An entry without its code may be for any purchase.
      const isUnclear = (code: string | null) =>
        !purchaseAlreadySent(code, known) &&
        incomplete.some((one) => (one?.purchaseCode ?? code) === code);
      if (codes.some(isUnclear)) throw new Error('An incomplete entry may be the request');
      return known;
    },
    [client],
  );

  useEffect(() => {
    loadSent().catch(() => undefined);
  }, [loadSent]);
  return { sent, loadSent };
}
