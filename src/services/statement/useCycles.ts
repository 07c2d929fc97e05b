import { useCallback, useEffect, useState } from 'react';
import { type CardCycles, useAppState } from '@/services/app-state';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNetworkFallbackQuery } from '@/services/graphql';
import { useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { useLatest } from '@/services/timing';
import { QUERY_GET_CYCLES } from './documents';

const STORED_CYCLES = 'cycle-data';
const CYCLES_OF_A_YEAR = 12;

/** Loads the dates of a card's last twelve cycles, which `useCyclesInCache` gives. */
export function usePopulateCyclesCache() {
  const [run] = useNetworkFallbackQuery(QUERY_GET_CYCLES);
  const { saveCyclesData } = useAppState();
  const { addError } = useStatus();
  const [loading, setLoading] = useState(false);

  const getCyclesFromApi = useCallback(
    async (cardNumber?: string | null) => {
      if (!cardNumber) return;
      setLoading(true);
      const pagination = { first: CYCLES_OF_A_YEAR, after: null };
      const answer = await run({ variables: { cardNumber, pagination } }).catch(() => undefined);
      if (!answer) return;

      const isOfThisCard = answer.variables?.cardNumber === cardNumber;
      const received = isOfThisCard ? answer.data?.Statement_beneficiaryByCard : undefined;
      if (received === undefined || (!received && answer.error)) {
        addError({ message: 'Ooops, ocorreu um erro ao buscar os ciclos.' });
      } else {
        const edges = received?.cycles?.edges?.flatMap((edge) => edge ?? []) ?? [];
        const cycles: CardCycles = { cardNumber, edges };
        saveCyclesData(cycles);
        await setItem(STORED_CYCLES, JSON.stringify(cycles)).catch(() => undefined);
      }
      setLoading(false);
    },
    [run, saveCyclesData, addError],
  );

  return { loading, getCyclesFromApi };
}

/** The last cycles of the active card, newest first; null as long as none are known. */
export function useCyclesInCache() {
  const { cycles, saveCyclesData } = useAppState();
  const [{ beneficiary }] = useBeneficiaryService();
  const known = useLatest(cycles);

  useEffect(() => {
    getItem(STORED_CYCLES)
      .then((stored) => {
        if (stored && !known.current.edges) saveCyclesData(JSON.parse(stored));
      })
      .catch(() => undefined);
  }, [known, saveCyclesData]);

  const isOfActiveCard = cycles.cardNumber === beneficiary.activeCard?.number;
  return { cycles: (isOfActiveCard && cycles.edges) || null };
}
