/*
 * Asks for the refund reasons by the profile's company and the active card's number, and gives
 * them formatted together with the loading state.
 */
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { createQuestion } from '@/services/graphql';
import { QUERY_GET_REASON } from '../documents';
import { formatReasons } from '../models/requests';
import { useRefundAnswer } from '../useRefundQuery';

/** The reasons that the signed-in person's company accepts, also for requests for dependents. */
export function useRefundReasonEffects() {
  const [{ beneficiary }] = useBeneficiaryService();
  const { value: reasonsParsed, isLoading: loading, ask } = useRefundAnswer(reasons);
  // Without a profile or an active card `ask` is still called, with empty strings.
  const customer = beneficiary.profile?.companyProfile ?? '';
  const cardNumber = beneficiary.activeCard?.number ?? '';

  // `Reasons` has this function among its effect's dependencies, so a new function on each render
  // would ask again each time.
  const getReasonsFromApi = useCallback(
    () => ask({ customer, cardNumber }),
    [ask, customer, cardNumber],
  );
  return { reasonsParsed, getReasonsFromApi, loading };
}

const reasons = createQuestion(QUERY_GET_REASON, {
  read: ({ Refund_reasons }) => formatReasons(Refund_reasons),
  about: ({ customer, cardNumber }) => `${customer} ${cardNumber}`,
  takesStored: true,
});
