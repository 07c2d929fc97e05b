import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { ResultOf } from '@/services/graphql/schemas';
import { changeCardStatus, MUTATION_CREATE_CARD_TOKEN } from '@/services/wallet';

export const STATUS_ERROR = 'Erro ao alterar status do cartão';

/** The token that opens the issuer's page with the virtual card, and data of the card. */
type CardInfo = NonNullable<
  ResultOf<typeof MUTATION_CREATE_CARD_TOKEN>['VornaWallet_createCardToken']
>;

type State = {
  cardInfo: CardInfo | null;
  tokenError: '' | 'Erro ao criar token do cartão' | typeof STATUS_ERROR;
  /** Whether the last request has ended, with or without success. */
  isTokenBounded: boolean;
};

/** Loads the virtual card's token, which is never stored, and changes the card's status. */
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
    // An answer without the token counts as a failure, and so does one without the card's id: a change
    // of the status would be for another card.
    const usable = answer?.token && answer.cardId ? answer : undefined;
    setState(({ cardInfo }) => ({
      cardInfo: usable ?? cardInfo,
      tokenError: usable ? '' : 'Erro ao criar token do cartão',
      isTokenBounded: true,
    }));
  }, [client]);

  /**
   * Changes the card's status, and gives whether it was changed. The old token is dropped, because the
   * changed card needs a new one.
   */
  const updateCardStatusTo = useCallback(
    async (target: 'active' | 'inactive', id: string) => {
      setState((last) => ({ ...last, isTokenBounded: false }));
      const newStatus = target === 'active' ? 'ACTIVE' : 'BLOCKED';
      const isDone = await changeCardStatus(client, { newStatus, id }).then(
        () => true,
        () => false,
      );
      setState(({ cardInfo }) => ({
        cardInfo: isDone ? null : cardInfo,
        tokenError: isDone ? '' : STATUS_ERROR,
        isTokenBounded: true,
      }));
      return isDone;
    },
    [client],
  );

  return { ...state, getToken, updateCardStatusTo };
}

const nothing = () => undefined;
