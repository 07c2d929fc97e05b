import type { ApolloClient } from '@apollo/client';
import { useCallback, useMemo } from 'react';
import { createAhead, createQuestion, useAnswer, withoutGaps } from '@/services/graphql';
import { QUERY_VORNABENEFITS_CARDS_BY_ACCOUNT_HOLDER as QUERY } from './documents';

/** The cards of the wallet. Cards that are not activated yet have the status "blocked". */
export function useCardsByAccountHolder() {
  const { value, isLoading, hasFailed, ask } = useAnswer(question);
  const dataCardsToActivate = useMemo(
    () => value?.filter(({ status }) => status === 'blocked'),
    [value],
  );
  return {
    isLoadingCards: isLoading,
    errorCards: hasFailed,
    dataCards: value,
    dataCardsToActivate,
    hasCardToActivate: Boolean(dataCardsToActivate?.length),
    getCardsByHolder: useCallback(() => ask({}), [ask]),
  };
}

/** Sends the request before the screen that needs the cards opens. */
export const askCardsAhead = (client: ApolloClient) => ahead.ask(client, {});

const ahead = createAhead(QUERY);

const question = createQuestion(QUERY, {
  ahead,
  read: (data) => withoutGaps(data.VornaWallet_cardsByAccountHolder),
});
