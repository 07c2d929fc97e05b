import type { ApolloClient } from '@apollo/client';
import { useCallback } from 'react';
import { CONNECTION_ERROR, failureText, INTERNAL_ERROR } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { getClient, graphQLErrorsOf } from '@/services/graphql';
import { useFocusEffect } from '@/services/navigation';
import { checkPassword } from '@/services/session';
import { useStatus } from '@/services/status';
import { changeCardStatus, useWalletCardStatus } from '@/services/wallet';

const UNLOCK_ERROR = 'Ooops, não foi possivel fazer o desbloqueio.';

/** Whether the wallet's card can be used (null if unknown), and functions to lock and unlock it. */
export function useWalletCard() {
  const { isUsable, ask } = useWalletCardStatus();
  const { addInfo, addError } = useStatus();

  useFocusEffect(
    useCallback(() => {
      ask().catch(() => undefined);
    }, [ask]),
  );

  const changeTo = async (newStatus: 'ACTIVE' | 'BLOCKED') => {
    try {
      const status = await changeCardStatus(cardClient(), { newStatus });
      if (!status) throw new Error('The card has no status');
      const outcome = status === 'ACTIVE' ? 'Desbloqueado' : 'Bloqueado';
      addInfo({ message: `Cartão ${outcome} com sucesso!` });
    } catch (failure) {
      const refusals = graphQLErrorsOf(failure);
      for (const _ of refusals) addError({ message: INTERNAL_ERROR });
      if (refusals.length > 0) return;
      addError({ message: failureText(failure, INTERNAL_ERROR) });
      // The card may have changed although the request failed.
      ask().catch(() => undefined);
    }
  };

  const [lock] = useExclusive(() => changeTo('BLOCKED'), onlyOne);
  // A second request with a wrong password would count as another attempt, and the third one blocks.
  const [unlock] = useExclusive(async (password: string) => {
    const check = await checkPassword(password);
    if (check.outcome === 'right') return changeTo('ACTIVE');
    const saysWhy = check.outcome === 'blocked' || check.message === CONNECTION_ERROR;
    addError({ message: saysWhy ? check.message : UNLOCK_ERROR });
  }, onlyOne);

  return { statusCard: isUsable, lock, unlock };
}

const onlyOne = { lock: 'wallet-card-status' };

let client: ApolloClient | undefined;

const cardClient = () => {
  client ??= getClient('tavelmira');
  return client;
};
