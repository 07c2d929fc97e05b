import { useCallback } from 'react';
import type { BalanceAccount } from '@/records/wallet';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
  withoutGaps,
} from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY as QUERY } from './documents';

/** The balances of the signed-in person's wallet; a wallet without any gives an empty list. */
export function useVornaBenefitsBalance() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, hasFailed, ask } = useLastAnswer(run, question);
  return {
    loadingBalance: isLoading,
    errorBalance: hasFailed,
    dataBalance: value,
    handleGetBalanceWithLoading: useCallback(() => ask({}), [ask]),
  };
}

/**
 * For whoever asks the same query for something else, before it asks: gives the function that makes
 * the balances of its answer known to all screens.
 */
export function expectBalances() {
  const keep = question.answers.openForWriting();
  return (data: ResultOf<typeof QUERY>) => keep(undefined, question.read(data));
}

const question: Question<typeof QUERY, BalanceAccount[]> = {
  read: (data) => withoutGaps(data.VornaWallet_balanceAccountGroups?.balanceAccountList),
  answers: createAnswers(),
};
