import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { ResultOf } from '@/services/graphql/schemas';
import { changeCardStatus, MUTATION_CREATE_CARD_TOKEN } from '@/services/wallet';

/** Opens the issuer's page of the holder's virtual card, and says which card it is. */
type CardInfo = NonNullable<
  ResultOf<typeof MUTATION_CREATE_CARD_TOKEN>['VornaWallet_createCardToken']
>;

type State = {
  cardInfo: CardInfo | null;
  tokenError: '' | 'Erro ao criar token do cartão' | 'Erro ao alterar status do cartão';
  /** The last request has ended, well or not. */
  isTokenBounded: boolean;
};

/** The virtual card's token, which is kept nowhere, and the change of its status. */
export function useCardToken() {
  const client = useApolloClient();
  const [state, setState] = useState<State>({
    cardInfo: null,
    tokenError: '',
    isTokenBounded: false,
  });

  const getToken = useCallback(async () => {
    setState(({ cardInfo }) => ({ cardInfo, tokenError: '', isTokenBounded: false }));
    const answer = await client
      .mutate({ mutation: MUTATION_CREATE_CARD_TOKEN })
      .then(({ data }) => data?.VornaWallet_createCardToken, nothing);
    setState(({ cardInfo }) => ({
      cardInfo: answer?.token ? answer : cardInfo,
      // An answer without a token opens nothing.
      tokenError: answer?.token ? '' : 'Erro ao criar token do cartão',
      isTokenBounded: true,
    }));
  }, [client]);

  /** A changed card needs a new token: the old one goes. */
  const updateCardStatusTo = useCallback(
    async (target: 'active' | 'inactive', id: string) => {
      setState((last) => ({ ...last, isTokenBounded: false }));
      const newStatus = target === 'active' ? 'ACTIVE' : 'BLOCKED';
      const isDone = await changeCardStatus(client, { newStatus, id }).then(() => true, nothing);
      setState(({ cardInfo }) => ({
        cardInfo: isDone ? null : cardInfo,
        tokenError: isDone ? '' : 'Erro ao alterar status do cartão',
        isTokenBounded: true,
      }));
    },
    [client],
  );

  return { ...state, getToken, updateCardStatusTo };
}

const nothing = () => undefined;
