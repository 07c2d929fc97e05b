import type { ApolloClient } from '@apollo/client';
import { useCallback, useRef, useSyncExternalStore } from 'react';
import { createAnswers, useSendQuery } from '@/services/graphql';
import { onSessionReset } from '@/services/session-reset';
import {
  MUTATION_CHANGE_CARD_STATUS,
  QUERY_CARD_STATUS_VORNABENEFITS_BY_BENEFICIARY as QUERY,
} from './documents';

type CardStatus = 'ACTIVE' | 'BLOCKED';

/** Without an id, the change is for the wallet's main card. */
type Change = { newStatus: CardStatus; id?: string };

/** Locks, unlocks or activates a card, and gives its new status. */
export async function changeCardStatus(client: ApolloClient, input: Change) {
  // For an empty id, the gateway would change the main card.
  if (input.id === '') throw new Error('The card has no id');
  const keep = usable.openForWriting();
  const { data } = await client
    .mutate({ mutation: MUTATION_CHANGE_CARD_STATUS, variables: { input } })
    // Also after a failure, because the card may have changed although the answer was lost.
    .finally(() => {
      changes += 1;
    });
  const status = data?.VornaWallet_updateCardStatus?.status;
  // A card that is named by its id may be the main card or another one, so its status says nothing.
  const isOwn = Boolean(status) && !input.id;
  if (isOwn) lastOwnChange = changes;
  keep(CARD, isOwn ? status === 'ACTIVE' : undefined);
  return status;
}

/**
 * Whether the wallet's main card can be used; null until that is known. `ask` sends a request, unless the
 * server has answered already and no card has been changed since.
 */
export function useWalletCardStatus() {
  const run = useSendQuery(QUERY);
  const isUsable = useSyncExternalStore(usable.subscribe, () => usable.get(CARD)) ?? null;
  const answeredAt = useRef<number>(undefined);

  const ask = useCallback(async () => {
    if (answeredAt.current === changes || lastOwnChange === changes) return;
    const keep = usable.openForWriting();
    const before = changes;
    const { data, error, isStored = false } = await run({ variables: {} });
    // Ignores answers from before a change, stored ones included.
    if (changes !== before || (isStored && before > 0)) return;
    if (data && !error && !isStored) answeredAt.current = before;
    const status = data?.VornaWallet_retrieveCard?.status;
    if (status) keep(CARD, status === 'ACTIVE');
  }, [run]);

  return { isUsable, ask };
}

const CARD = 'card';

const usable = createAnswers<boolean | undefined>();

/** The number of status changes in this session. */
let changes = 0;
/** The number of the change that has given the status of the main card. */
let lastOwnChange: number | undefined;
onSessionReset(() => {
  changes = 0;
  lastOwnChange = undefined;
});
