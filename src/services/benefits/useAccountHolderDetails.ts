/*
 * The hook takes the beneficiary's document from the shared service and asks the wallet query
 * about it when the caller runs getAccountHolderDetails. The answer, its loading state and its
 * failure come back through the same question object, defined once outside the hook.
 */
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { createQuestion, useAnswer } from '@/services/graphql';
import { QUERY_VORNABENEFITS_ACCOUNT_HOLDER_DETAILS as QUERY } from '@/services/wallet';

/** The day on which the signed-in person's wallet gets its next money. */
export function useAccountHolderDetails() {
  const [{ beneficiary }] = useBeneficiaryService();
  const document = beneficiary.person?.identity;
  const { value, isLoading, hasFailed, ask } = useAnswer(question);
  return {
    isLoading,
    error: hasFailed,
    data: value,
    getAccountHolderDetails: useCallback(() => ask({ document: document ?? '' }), [ask, document]),
  };
}

const question = createQuestion(QUERY, {
  read: (data) => data.VornaWallet_accountHolderDetails,
  about: ({ document }) => document,
});
