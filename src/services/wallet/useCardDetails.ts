import { useLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';
import type { WalletCard } from '@/records/card';
import { createAnswers, type Question, useLastAnswer } from '@/services/graphql';
import { QUERY_VORNABENEFITS_CARD_DETAILS as QUERY } from './documents';

/** Loads a card of the wallet. The answer is never stored on the phone. */
export function useCardDetails() {
  const [run] = useLazyQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
  return {
    isLoadingCard: isLoading,
    errorCard: hasFailed,
    dataCard: value,
    getCardDetails: useCallback((id: string) => ask({ id }), [ask]),
  };
}

const question: Question<typeof QUERY, WalletCard | null> = {
  read: (data) => data.VornaWallet_cardDetails,
  about: ({ id }) => id,
  answers: createAnswers(),
};
