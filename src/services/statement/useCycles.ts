/*
 * Loads the last cycles of a card and shares them through the app's state, with a copy in the
 * phone's storage for the next start. `usePopulateCyclesCache` fetches them and writes both
 * places; `useCyclesInCache` reads the state and fills it from storage if no card's cycles are
 * there yet. The card number travels with the cycles throughout, so that the cycles of one card
 * are not shown for another.
 */
import { useCallback, useEffect, useState } from 'react';
import type { CycleEdge } from '@/records/statement';
import { useAppState } from '@/services/app-state';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNewestRequest, useSendQuery } from '@/services/graphql';
import type { VariablesOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { useLatest } from '@/services/timing';
import { QUERY_GET_CYCLES } from './documents';

const STORED_CYCLES = 'cycle-data';
/** The key under which the card number of the stored cycles is kept. */
const STORED_CARD = 'cycle-data-card';
const CYCLES_OF_A_YEAR = 12;

/** Loads the dates of a card's last twelve cycles, for `useCyclesInCache`. */
export function usePopulateCyclesCache() {
  const run = useSendQuery(QUERY_GET_CYCLES);
  const ask = useNewestRequest(run, cardOf);
  const { saveCyclesData } = useAppState();
  const { addError } = useStatus();
  const [loading, setLoading] = useState(false);

  const getCyclesFromApi = useCallback(
    async (cardNumber?: string | null) => {
      if (!cardNumber) return;
      setLoading(true);
      const pagination = { first: CYCLES_OF_A_YEAR, after: null };
      const answer = await ask({ cardNumber, pagination });
      if (!answer) return;

      const received = answer.data?.Statement_beneficiaryByCard;
      const edges = received?.cycles?.edges;
      // No data at all is a failure, and so are missing cycles that come with an error. Missing
      // cycles without an error mean a card that has none, and an empty list is saved.
      if (received === undefined || (!edges && answer.error)) {
        addError({ message: 'Ooops, ocorreu um erro ao buscar os ciclos.' });
      } else {
        const cycles = edges?.flatMap((edge) => edge ?? []) ?? [];
        saveCyclesData(cycles, cardNumber);
        // A failed write is ignored: the state already holds the cycles, and just the copy for the
        // next start is lost.
        await store(cycles, cardNumber).catch(() => undefined);
      }
      setLoading(false);
    },
    [ask, saveCyclesData, addError],
  );

  return { loading, getCyclesFromApi };
}

const cardOf = ({ cardNumber }: Partial<VariablesOf<typeof QUERY_GET_CYCLES>>) => cardNumber;

/**
 * The last cycles of the active card, the newest first. An empty list until the phone's storage has been
 * read, and null if nothing is stored.
 */
export function useCyclesInCache() {
  const { cycles, cyclesCardNumber, saveCyclesData } = useAppState();
  const [{ beneficiary }] = useBeneficiaryService();
  const [isRead, setIsRead] = useState(false);
  // Read when the storage has answered, not when it is asked, so that cycles fetched in the
  // meantime aren't overwritten by the older copy.
  const knownCard = useLatest(cyclesCardNumber);

  useEffect(() => {
    readStored()
      .then((stored) => {
        if (stored && !knownCard.current) saveCyclesData(stored.cycles, stored.cardNumber);
      })
      .catch(() => undefined)
      .then(() => setIsRead(true));
  }, [knownCard, saveCyclesData]);

  const isOfActiveCard = cyclesCardNumber === beneficiary.activeCard?.number;
  const known = isOfActiveCard && cycles.length !== undefined ? cycles : undefined;
  return {
    cycles: known ?? (isRead ? null : unread),
    /** Whether the cycles of the card are known. The card may have none. */
    isKnown: known !== undefined,
  };
}

/**
 * One shared array, so that the list keeps its identity between renders while the storage is being
 * read.
 */
const unread: readonly CycleEdge[] = [];

async function store(cycles: readonly CycleEdge[], cardNumber: string) {
  await setItem(STORED_CARD, cardNumber);
  await setItem(STORED_CYCLES, JSON.stringify(cycles));
}

/**
 * Both items are needed. A text that can't be parsed rejects, which the hook treats like an empty
 * storage.
 */
async function readStored() {
  const cardNumber = await getItem(STORED_CARD);
  const cycles = await getItem(STORED_CYCLES);
  if (!cardNumber || !cycles) return undefined;
  const parsed: readonly CycleEdge[] = JSON.parse(cycles);
  return { cardNumber, cycles: parsed };
}
