import type { ApolloClient } from '@apollo/client';
import { useCallback, useRef, useSyncExternalStore } from 'react';
import { CONNECTION_ERROR } from '@/services/connectivity';
import {
  createAnswers,
  getClient,
  graphQLErrorsOf,
  isConnectionError,
  useNetworkFallbackQuery,
} from '@/services/graphql';
import { useFocusEffect } from '@/services/navigation';
import { checkPassword } from '@/services/session';
import { useStatus } from '@/services/status';
import {
  MUTATION_CHANGE_CARD_STATUS,
  QUERY_CARD_STATUS_VORNABENEFITS_BY_BENEFICIARY,
} from '@/services/wallet';

const ACTIVE = 'ACTIVE';
const INTERNAL_ERROR = 'Houve um erro interno, tente novamente mais tarde!';
const UNLOCK_ERROR = 'Ooops, não foi possivel fazer o desbloqueio.';

/** Whether the wallet's card can be used, which null leaves open, and its lock. */
export function useWalletCard() {
  const [run] = useNetworkFallbackQuery(QUERY_CARD_STATUS_VORNABENEFITS_BY_BENEFICIARY);
  const statusCard = useSyncExternalStore(isActive.subscribe, () => isActive.get(CARD)) ?? null;
  const { addInfo, addError } = useStatus();
  const hasServerSpoken = useRef(false);
  const changes = useRef(0);

  const ask = useCallback(async () => {
    const keep = isActive.openForWriting();
    const before = changes.current;
    const { data, error, isStored } = await run();
    // What was true before a lock isn't any more.
    if (changes.current !== before) return;
    if (isStored && isActive.get(CARD) !== undefined) return;
    hasServerSpoken.current = Boolean(data) && !error && !isStored;
    const status = data?.VornaWallet_retrieveCard?.status;
    if (status) keep(CARD, status === ACTIVE);
  }, [run]);

  useFocusEffect(
    useCallback(() => {
      if (!hasServerSpoken.current) ask().catch(() => undefined);
    }, [ask]),
  );

  const changeTo = async (newStatus: 'ACTIVE' | 'BLOCKED') => {
    const keep = isActive.openForWriting();
    try {
      const { data } = await cardClient().mutate({
        mutation: MUTATION_CHANGE_CARD_STATUS,
        variables: { input: { newStatus } },
      });
      const status = data?.VornaWallet_updateCardStatus?.status;
      if (!status) throw new Error('The card has no status');
      changes.current += 1;
      hasServerSpoken.current = true;
      keep(CARD, status === ACTIVE);
      const outcome = status === ACTIVE ? 'Desbloqueado' : 'Bloqueado';
      addInfo({ message: `Cartão ${outcome} com sucesso!` });
    } catch (failure) {
      const refusals = graphQLErrorsOf(failure);
      for (const _ of refusals) addError({ message: INTERNAL_ERROR });
      if (refusals.length > 0) return;
      addError({ message: isConnectionError(failure) ? CONNECTION_ERROR : INTERNAL_ERROR });
    }
  };

  return {
    statusCard,
    lock: () => changeTo('BLOCKED'),
    unlock: async (password: string) => {
      const check = await checkPassword(password);
      if (check.outcome === 'right') return changeTo(ACTIVE);
      if (check.outcome === 'wrong') {
        addError({ message: `${UNLOCK_ERROR} - tentativa ${check.attempt} de 3` });
        return;
      }
      const saysWhy = check.outcome === 'blocked' || check.message === CONNECTION_ERROR;
      addError({ message: saysWhy ? check.message : UNLOCK_ERROR });
    },
  };
}

const CARD = 'card';

/** For the session: what a lock or unlock has changed counts more than an answer kept from before. */
const isActive = createAnswers<boolean>();

let client: ApolloClient | undefined;

const cardClient = () => {
  client ??= getClient('tavelmira');
  return client;
};
