import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { PurchaseDetail } from '@/records/purchase';
import { QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION } from '@/services/prescriptions';
import { useStatus } from '@/services/status';
import { purchaseAlreadySent, type SentIncentives } from './purchases';

export type Selected = {
  readonly code: string | null;
  readonly detail: PurchaseDetail;
  /** The name of the purchase's person, and null for the signed-in person. */
  readonly dependent: string | null;
  /** The addresses of the purchase's prescriptions. Undefined until they are loaded. */
  readonly prescriptions?: readonly string[];
};

/** Holds the chosen purchases with their prescriptions. A purchase leaves once it was requested. */
export function useSelection(sent: SentIncentives) {
  const client = useApolloClient();
  const { addError, removeErrors } = useStatus();
  const [picked, setPicked] = useState<readonly Selected[]>([]);

  const add = async (detail: PurchaseDetail, dependent: string | null) => {
    removeErrors();
    const entry: Selected = { code: detail.purchase.purchaseCode, detail, dependent };
    setPicked((last) => [...last, entry]);
    const prescriptions = await load(detail).catch(() => undefined);
    // Changes only this entry: the user may have removed it, and may even have chosen the purchase again.
    setPicked((last) =>
      prescriptions
        ? last.map((one) => (one === entry ? { ...entry, prescriptions } : one))
        : last.filter((one) => one !== entry),
    );
    if (!prescriptions) {
      const message = 'Não foi possível ler as receitas da compra. Tente novamente.';
      addError({ message, isVorna: true });
    }
  };

  async function load({ purchase }: PurchaseDetail) {
    const { cardNumber, authorizationId, sequence, purchaseDate } = purchase;
    const { data, error } = await client.query({
      query: QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
      variables: {
        cardNumber: cardNumber ?? '',
        transactions: { authorization: Number(authorizationId), sequence, timestamp: purchaseDate },
      },
      fetchPolicy: 'no-cache',
    });
    if (error || !data) throw new Error('The prescriptions could not be read');
    return (data.Prescription_prescriptionsOfTransaction ?? []).flatMap(
      (prescription) => prescription?.storage ?? [],
    );
  }

  const selection = picked.filter(({ code }) => !purchaseAlreadySent(code, sent));

  /** Chooses the purchase, or removes it if it is chosen already. */
  const toggle = (detail: PurchaseDetail, dependent: string | null) => {
    const { purchaseCode } = detail.purchase;
    if (selection.some(({ code }) => code === purchaseCode)) {
      return setPicked((last) => last.filter(({ code }) => code !== purchaseCode));
    }
    void add(detail, dependent);
  };

  return { selection, toggle };
}
