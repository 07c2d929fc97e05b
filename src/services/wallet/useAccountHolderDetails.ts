import { useCallback } from 'react';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { QUERY_VORNABENEFITS_ACCOUNT_HOLDER_DETAILS as QUERY } from './documents';
import { useLastAnswer } from './useLastAnswer';

/** When the wallet gets its next benefit. The document is the signed-in beneficiary's CPF. */
export function useAccountHolderDetails(document: string | null | undefined) {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, reading);
  return {
    isLoading,
    error: hasFailed,
    data: value,
    getAccountHolderDetails: useCallback(() => ask({ document: document ?? '' }), [ask, document]),
  };
}

const reading = {
  read: (data: ResultOf<typeof QUERY>) => data.VornaWallet_accountHolderDetails,
  about: ({ document }: Partial<VariablesOf<typeof QUERY>>) => document,
};
