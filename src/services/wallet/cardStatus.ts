import type { ApolloClient } from '@apollo/client';
import { useCallback, useRef, useSyncExternalStore } from 'react';
import { createAnswers, useNetworkFallbackQuery } from '@/services/graphql';
import { onSessionReset } from '@/services/session-reset';
import {
  MUTATION_CHANGE_CARD_STATUS,
  QUERY_CARD_STATUS_VORNABENEFITS_BY_BENEFICIARY as QUERY,
} from './documents';

type CardStatus = 'ACTIVE' | 'BLOCKED';

/** Without an id it is the wallet's own card. */
type Change = { newStatus: CardStatus; id?: string };

/** Locks, unlocks or activates a card, and gives the status that it has then. */
export async function changeCardStatus(client: ApolloClient, input: Change) {
  const keep = usable.openForWriting();
  const { data } = await client
    .mutate({ mutation: MUTATION_CHANGE_CARD_STATUS, variables: { input } })
    // Also after a failure: the card may have changed, and only the answer got lost.
    .finally(() => {
      changes += 1;
    });
  const status = data?.VornaWallet_updateCardStatus?.status;
  // The card with that id may be the wallet's own, or another one.
  const isOwn = Boolean(status) && !input.id;
  if (isOwn) lastOwnChange = changes;
  keep(CARD, isOwn ? status === 'ACTIVE' : undefined);
  return status;
}

/**
 * Whether the wallet's own card can be used; null while that is not known. `ask` asks the server, until
 * it has answered, and again after each change.
 */
export function useWalletCardStatus() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const isUsable = useSyncExternalStore(usable.subscribe, () => usable.get(CARD)) ?? null;
  const answeredAt = useRef<number>(undefined);

  const ask = useCallback(async () => {
    if (answeredAt.current === changes || lastOwnChange === changes) return;
    const keep = usable.openForWriting();
    const before = changes;
    const { data, error, isStored = false } = await run();
    // What was true before a change isn't any more, nor is an answer that was stored before it.
    if (changes !== before || (isStored && before > 0)) return;
    if (data && !error && !isStored) answeredAt.current = before;
    const status = data?.VornaWallet_retrieveCard?.status;
    if (status) keep(CARD, status === 'ACTIVE');
  }, [run]);

  return { isUsable, ask };
}

const CARD = 'card';

const usable = createAnswers<boolean | undefined>();

/** How often the status of a card has been changed in this session. */
let changes = 0;
/** The change that has told the status of the wallet's own card. */
let lastOwnChange: number | undefined;
onSessionReset(() => {
  changes = 0;
  lastOwnChange = undefined;
});
