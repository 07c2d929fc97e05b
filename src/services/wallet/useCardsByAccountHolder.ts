import type { ApolloClient } from '@apollo/client';
import { useCallback, useMemo } from 'react';
import type { WalletCard } from '@/records/card';
import {
  createAhead,
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
  withoutGaps,
} from '@/services/graphql';
import { QUERY_VORNABENEFITS_CARDS_BY_ACCOUNT_HOLDER as QUERY } from './documents';

/** The cards of the wallet. Cards that are not activated yet have the status "blocked". */
export function useCardsByAccountHolder() {
  const [run] = useNetworkFallbackQuery(QUERY, { ahead });
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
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

const question: Question<typeof QUERY, WalletCard[]> = {
  read: (data) => withoutGaps(data.VornaWallet_cardsByAccountHolder),
  answers: createAnswers(),
};
