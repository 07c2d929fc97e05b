import { useCallback, useMemo } from 'react';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_VORNABENEFITS_CARDS_BY_ACCOUNT_HOLDER as QUERY } from './documents';
import { withoutGaps } from './lists';
import { useLastAnswer } from './useLastAnswer';

/** The wallet's cards; those that are blocked wait for their activation. */
export function useCardsByAccountHolder() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, reading);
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

const reading = {
  read: (data: ResultOf<typeof QUERY>) => withoutGaps(data.VornaWallet_cardsByAccountHolder),
};
