import { useCallback } from 'react';
import { createQuestion, withoutGaps } from '@/services/graphql';
import { QUERY_GET_BANKS as QUERY } from '../documents';
import { useRefundAnswer } from '../useRefundQuery';

/** The banks that can get refunds. Undefined if they could not be loaded. */
export function useRefundBanksEffects() {
  const { value: banksParsed, isLoading: loading, ask } = useRefundAnswer(banks);
  const getBanksFromApi = useCallback(() => ask({}), [ask]);
  return { banksParsed, getBanksFromApi, loading };
}

const banks = createQuestion(QUERY, {
  read: ({ Refund_banks }) => withoutGaps(Refund_banks),
  takesStored: true,
});
