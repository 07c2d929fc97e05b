import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { createAnswers, type Question, useLastAnswer } from '@/services/graphql';
import { QUERY_GET_REASON } from '../documents';
import { formatReasons } from '../models/requests';
import { useRefundQuery } from '../useRefundQuery';

/** The reasons that the signed-in person's company accepts, also for requests for dependents. */
export function useRefundReasonEffects() {
  const [{ beneficiary }] = useBeneficiaryService();
  const run = useRefundQuery(QUERY_GET_REASON);
  const { value: reasonsParsed, isLoading: loading, ask } = useLastAnswer(run, reasons);
  const customer = beneficiary.profile?.companyProfile ?? '';
  const cardNumber = beneficiary.activeCard?.number ?? '';

  const getReasonsFromApi = useCallback(
    () => ask({ customer, cardNumber }),
    [ask, customer, cardNumber],
  );
  return { reasonsParsed, getReasonsFromApi, loading };
}

const reasons: Question<typeof QUERY_GET_REASON, ReturnType<typeof formatReasons>> = {
  read: ({ Refund_reasons }) => formatReasons(Refund_reasons),
  answers: createAnswers(),
  about: ({ customer, cardNumber }) => `${customer} ${cardNumber}`,
  takesStored: true,
};
