import { useCallback } from 'react';
import { createQuestion, useAnswer } from '@/services/graphql';
import { QUERY_REFUND_PAYMENT_ACCOUNT as QUERY } from '../documents';
import { paymentAccountParse } from '../models/bankAccount';
import { givenAccount } from './givenAccount';

/** Loads the bank account that the gateway has stored for a person. */
export function usePaymentAccount() {
  const { value, ask } = useAnswer(question);
  const getPaymentAccountFromApi = useCallback(
    async (beneficiaryId: string) => {
      const given = givenAccount.get();
      const outcome = await ask({ beneficiaryId });
      const isNew = outcome?.data && !outcome.error && !outcome.isStored;
      if (isNew && given?.isStored) givenAccount.forget(given);
    },
    [ask],
  );
  return {
    getPaymentAccountFromApi,
    /** Gives the account for a new request: the one that the person has given last. */
    getLastAccount: () => givenAccount.get()?.account ?? value,
  };
}

const question = createQuestion(QUERY, {
  read: (data) => paymentAccountParse(data.Refund_paymentAccount),
  about: ({ beneficiaryId }) => beneficiaryId,
  takesStored: true,
});
