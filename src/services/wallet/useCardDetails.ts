import { useLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { QUERY_VORNABENEFITS_CARD_DETAILS as QUERY } from './documents';
import { useLastAnswer } from './useLastAnswer';

/** One card of the wallet, which is never kept on the phone. */
export function useCardDetails() {
  const [run] = useLazyQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, reading);
  return {
    isLoadingCard: isLoading,
    errorCard: hasFailed,
    dataCard: value,
    getCardDetails: useCallback((id: string) => ask({ id }), [ask]),
  };
}

const reading = {
  read: (data: ResultOf<typeof QUERY>) => data.VornaWallet_cardDetails,
  about: ({ id }: Partial<VariablesOf<typeof QUERY>>) => id,
};
