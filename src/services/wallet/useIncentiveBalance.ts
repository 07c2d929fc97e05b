import { useCallback } from 'react';
import { useNetworkFallbackQuery } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_INCENTIVE_BALANCE_CURRENT_MONTH as QUERY } from './documents';
import { useLastAnswer } from './useLastAnswer';

/** What the health incentive has given this month, and what it gives at most. */
export function useIncentiveBalance() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, reading);
  return {
    loadingIncentiveBalance: isLoading,
    errorIncentiveBalance: hasFailed,
    dataIncentiveBalance: value,
    getIncentiveBalance: useCallback(() => ask({}), [ask]),
  };
}

const reading = {
  read: (data: ResultOf<typeof QUERY>) => data.VornaWallet_incentiveBalanceByCurrentMonth,
  takesStored: true,
};
