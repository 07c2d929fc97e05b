import { useCallback } from 'react';
import type { AccountHolderDetails } from '@/records/wallet';
import { useBeneficiaryService } from '@/services/beneficiary';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
} from '@/services/graphql';
import { QUERY_VORNABENEFITS_ACCOUNT_HOLDER_DETAILS as QUERY } from '@/services/wallet';

/** The day on which the signed-in person's wallet gets its next money. */
export function useAccountHolderDetails() {
  const [{ beneficiary }] = useBeneficiaryService();
  const document = beneficiary.person?.identity;
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
  return {
    isLoading,
    error: hasFailed,
    data: value,
    getAccountHolderDetails: useCallback(() => ask({ document: document ?? '' }), [ask, document]),
  };
}

const question: Question<typeof QUERY, AccountHolderDetails | null> = {
  read: (data) => data.VornaWallet_accountHolderDetails,
  about: ({ document }) => document,
  answers: createAnswers(),
};
