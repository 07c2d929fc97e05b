import { useCallback } from 'react';
import { createAnswers, type Question, useLastAnswer, withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_GET_BANKS as QUERY } from '../documents';
import { useRefundQuery } from '../useRefundQuery';

type Bank = NonNullable<NonNullable<ResultOf<typeof QUERY>['Refund_banks']>[number]>;

/** The banks that can get refunds. Undefined if they could not be loaded. */
export function useRefundBanksEffects() {
  const run = useRefundQuery(QUERY);
  const { value: banksParsed, isLoading: loading, ask } = useLastAnswer(run, banks);
  const getBanksFromApi = useCallback(() => ask({}), [ask]);
  return { banksParsed, getBanksFromApi, loading };
}

const banks: Question<typeof QUERY, readonly Bank[]> = {
  read: ({ Refund_banks }) => withoutGaps(Refund_banks),
  takesStored: true,
  answers: createAnswers(),
};
