/*
 * Asks for the document addresses with the active card's number and the refund's id, and sorts
 * them into purchase and prescription lists.
 */
import { useCallback, useEffect } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { createQuestion, withoutGaps } from '@/services/graphql';
import { QUERY_REQUEST_REFUND_URLS_DATA as QUERY } from '../documents';
import { useRefundAnswer } from '../useRefundQuery';

/** The addresses of the documents that were sent with a request. */
export function useRefundPictures(refundId: string | undefined) {
  const [{ beneficiary }] = useBeneficiaryService();
  const { value: pictures, isLoading, ask } = useRefundAnswer(question);

  const card = beneficiary.activeCard?.number ?? '';
  // Serves as the effect and as the retry. A new card or id makes a new function, which runs the
  // effect again; without an id it does nothing.
  const load = useCallback(() => {
    if (refundId) ask({ request: { card, refundId } });
  }, [ask, card, refundId]);
  useEffect(load, [load]);
  return { pictures, isLoading, load };
}

const question = createQuestion(QUERY, {
  read: ({ Refund_readUrls: urls }) => ({
    purchase: withoutGaps(urls?.purchase),
    prescription: withoutGaps(urls?.prescription),
  }),
  about: ({ request }) => request?.refundId,
  takesStored: true,
});
