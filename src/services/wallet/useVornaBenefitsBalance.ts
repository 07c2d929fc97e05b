import { useCallback } from 'react';
import { createQuestion, useAnswer, withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY as QUERY } from './documents';

/** The balances of the signed-in person's wallet. The list may be empty. */
export function useVornaBenefitsBalance() {
  const { value, isLoading, hasFailed, ask } = useAnswer(question);
  return {
    loadingBalance: isLoading,
    errorBalance: hasFailed,
    dataBalance: value,
    handleGetBalanceWithLoading: useCallback(() => ask({}), [ask]),
  };
}

/**
 * For code that sends the same query for another reason. Call it before the request, and call the
 * function that it gives with the answer: then all screens know the balances.
 */
export function expectBalances() {
  const keep = question.answers.openForWriting();
  return (data: ResultOf<typeof QUERY>) => keep(undefined, question.read(data));
}

const question = createQuestion(QUERY, {
  read: (data) => withoutGaps(data.VornaWallet_balanceAccountGroups?.balanceAccountList),
  readIncomplete: (data, last = []) => {
    const accounts = withoutGaps(data.VornaWallet_balanceAccountGroups?.balanceAccountList).map(
      ({ benefitType, ...account }) => {
        // If only the type has failed, the account keeps the one that it had.
        const before = last.find(({ id }) => id === account.id);
        return { ...account, benefitType: benefitType ?? before?.benefitType ?? null };
      },
    );
    // Without its type, the incentive's balance would look like any other one. So an account without a type is
    // only shown if another one is the incentive's, or if all types have failed: people have to see their money.
    const hasIncentive = accounts.some(({ benefitType }) => benefitType === 'HEALTH');
    const hasTypes = accounts.some(({ benefitType }) => benefitType);
    // A missing balance would read "R$ 0,00", and one without an id would open the pharmacy benefit.
    const known = accounts.filter(
      ({ id, balance, benefitType }) =>
        id !== null && balance !== null && (benefitType !== null || hasIncentive || !hasTypes),
    );
    // If a balance that people see disappeared, its page would suddenly show another one.
    const isLess = last.some(({ id }) => known.every((account) => account.id !== id));
    return known.length > 0 && !isLess ? known : undefined;
  },
});
