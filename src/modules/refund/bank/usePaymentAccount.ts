import { useCallback } from 'react';
import { createQuestion, useAnswer } from '@/services/graphql';
import { QUERY_REFUND_PAYMENT_ACCOUNT as QUERY } from '../documents';
import { paymentAccountParse } from '../models/bankAccount';

/** Loads the bank account that the gateway has stored for a person. */
export function usePaymentAccount() {
  const { value, ask } = useAnswer(question);
  const getPaymentAccountFromApi = useCallback(
    (beneficiaryId: string) => ask({ beneficiaryId }),
    [ask],
  );
  return { paymentAccount: value, getPaymentAccountFromApi };
}

const question = createQuestion(QUERY, {
  read: (data) => paymentAccountParse(data.Refund_paymentAccount),
  about: ({ beneficiaryId }) => beneficiaryId,
  takesStored: true,
});
