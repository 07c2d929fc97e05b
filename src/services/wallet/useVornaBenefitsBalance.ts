import { useCallback } from 'react';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY as QUERY } from './documents';
import { withoutGaps } from './lists';
import { useLastAnswer } from './useLastAnswer';

/** The balances of the signed-in person's wallet; a wallet without any gives an empty list. */
export function useVornaBenefitsBalance() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, reading);
  return {
    loadingBalance: isLoading,
    errorBalance: hasFailed,
    dataBalance: value,
    handleGetBalanceWithLoading: useCallback(() => ask({}), [ask]),
  };
}

const reading = {
  read: (data: ResultOf<typeof QUERY>) =>
    withoutGaps(data.VornaWallet_balanceAccountGroups?.balanceAccountList),
};
