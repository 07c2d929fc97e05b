import { useCallback } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { createQuestion, useAnswer } from '@/services/graphql';
import { useFocusEffect } from '@/services/navigation';
import { QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION } from './documents';
import { toTransaction } from './toTransaction';

/**
 * Whether the service has a prescription for the purchase. It asks again at each return to the screen.
 * Undefined until there is an answer, and without a purchase.
 */
export function useHasPrescription(sale: CurrentSale | null): boolean | undefined {
  const { value, ask } = useAnswer(question);
  useFocusEffect(
    useCallback(() => {
      if (!sale?.cardNumber) return;
      void ask({ cardNumber: sale.cardNumber, transactions: toTransaction(sale) });
    }, [sale, ask]),
  );
  return value;
}

const question = createQuestion(QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION, {
  read: ({ Prescription_prescriptionsOfTransaction: held }) => Boolean(held?.length),
  about: JSON.stringify,
});
