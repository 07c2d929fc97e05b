import { useCallback } from 'react';
import { createQuestion, useAnswer } from '@/services/graphql';
import { QUERY_INCENTIVE_BALANCE_CURRENT_MONTH as QUERY } from './documents';

/** The amount of the health incentive that was used this month, and its limit. */
export function useIncentiveBalance() {
  const { value, isLoading, hasFailed, ask } = useAnswer(question);
  return {
    loadingIncentiveBalance: isLoading,
    errorIncentiveBalance: hasFailed,
    dataIncentiveBalance: value,
    getIncentiveBalance: useCallback(() => ask({}), [ask]),
  };
}

const question = createQuestion(QUERY, {
  read: (data) => data.VornaWallet_incentiveBalanceByCurrentMonth,
  takesStored: true,
});
