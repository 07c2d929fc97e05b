import { useCallback } from 'react';
import type { IncentiveBalance } from '@/records/wallet';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
} from '@/services/graphql';
import { QUERY_INCENTIVE_BALANCE_CURRENT_MONTH as QUERY } from './documents';

/** The amount of the health incentive that was used this month, and its limit. */
export function useIncentiveBalance() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
  return {
    loadingIncentiveBalance: isLoading,
    errorIncentiveBalance: hasFailed,
    dataIncentiveBalance: value,
    getIncentiveBalance: useCallback(() => ask({}), [ask]),
  };
}

const question: Question<typeof QUERY, IncentiveBalance | null> = {
  read: (data) => data.VornaWallet_incentiveBalanceByCurrentMonth,
  takesStored: true,
  answers: createAnswers(),
};
