/*
 * Wraps the shared query hook so that callers load a request by its plain id and get undefined
 * where the answer holds null.
 */
import { useCallback } from 'react';
import { createQuestion } from '@/services/graphql';
import { QUERY_GET_REFUND as QUERY } from '../documents';
import { useRefundAnswer } from '../useRefundQuery';

/** Loads a request. */
export function useRefundRequest() {
  const { value, isLoading, ask } = useRefundAnswer(question);
  // Kept stable, because callers list it among the dependencies of their effects.
  const getRefundFromApi = useCallback((id: string) => ask({ id }), [ask]);
  return { request: value ?? undefined, refundLoading: isLoading, getRefundFromApi };
}

const question = createQuestion(QUERY, {
  read: (data) => data.Refund_refundRequest,
  about: ({ id }) => id,
  takesStored: true,
});
