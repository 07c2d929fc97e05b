/*
 * Loads the account holder's renewal day when the screen calls `getAccountHolderDetails`, and
 * passes on the last answer together with its loading and error state.
 */
import { useCallback } from 'react';
import type { AccountHolderDetails } from '@/records/wallet';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
} from '@/services/graphql';
import { QUERY_VORNABENEFITS_ACCOUNT_HOLDER_DETAILS as QUERY } from './documents';

/** When the wallet gets its next benefit. The document is the signed-in beneficiary's CPF. */
export function useAccountHolderDetails(document: string | null | undefined) {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
  return {
    isLoading,
    error: hasFailed,
    data: value,
    getAccountHolderDetails: useCallback(() => ask({ document: document ?? '' }), [ask, document]),
  };
}

/**
 * Created once outside the hook, so every render passes the same object and all screens share its
 * answers.
 */
const question: Question<typeof QUERY, AccountHolderDetails | null> = {
  read: (data) => data.VornaWallet_accountHolderDetails,
  // Keeps the answers for different documents apart.
  about: ({ document }) => document,
  answers: createAnswers(),
};
