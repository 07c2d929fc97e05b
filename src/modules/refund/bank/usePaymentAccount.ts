import { useCallback } from 'react';
import type { PaymentAccount } from '@/records/refund';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
} from '@/services/graphql';
import { QUERY_REFUND_PAYMENT_ACCOUNT as QUERY } from '../documents';
import { paymentAccountParse } from '../models/bankAccount';

/** Loads the bank account that the gateway has stored for a person. */
export function usePaymentAccount() {
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, ask } = useLastAnswer(run, question);
  const getPaymentAccountFromApi = useCallback(
    (beneficiaryId: string) => ask({ beneficiaryId }),
    [ask],
  );
  return { paymentAccount: value, getPaymentAccountFromApi };
}

const question: Question<typeof QUERY, PaymentAccount | null> = {
  read: (data) => paymentAccountParse(data.Refund_paymentAccount),
  about: ({ beneficiaryId }) => beneficiaryId,
  takesStored: true,
  answers: createAnswers(),
};
