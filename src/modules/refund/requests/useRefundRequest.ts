import { useCallback } from 'react';
import { createAnswers, type Question, useLastAnswer } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_GET_REFUND as QUERY } from '../documents';
import { useRefundQuery } from '../useRefundQuery';

/** Loads a request. */
export function useRefundRequest() {
  const run = useRefundQuery(QUERY);
  const { value, isLoading, ask } = useLastAnswer(run, question);
  const getRefundFromApi = useCallback((id: string) => ask({ id }), [ask]);
  return { request: value ?? undefined, refundLoading: isLoading, getRefundFromApi };
}

const question: Question<typeof QUERY, ResultOf<typeof QUERY>['Refund_refundRequest']> = {
  read: (data) => data.Refund_refundRequest,
  about: ({ id }) => id,
  takesStored: true,
  answers: createAnswers(),
};
