/*
 * Loads one card when the screen calls `getCardDetails` with its id, and passes on the answer
 * under names of its own.
 */
import { useCallback } from 'react';
import { createQuestion, useAnswer } from '@/services/graphql';
import { QUERY_VORNABENEFITS_CARD_DETAILS as QUERY } from './documents';

/** Loads a card of the wallet. */
export function useCardDetails() {
  const { value, isLoading, hasFailed, ask } = useAnswer(question);
  return {
    isLoadingCard: isLoading,
    errorCard: hasFailed,
    dataCard: value,
    getCardDetails: useCallback((id: string) => ask({ id }), [ask]),
  };
}

const question = createQuestion(QUERY, {
  read: (data) => data.VornaWallet_cardDetails,
  // The id is the subject, so cards aren't mixed up.
  about: ({ id }) => id,
  isNeverStored: true,
});
