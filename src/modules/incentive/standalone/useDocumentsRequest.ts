import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useVornaBenefitsBalance } from '@/services/wallet';
import { useSending } from '../request/useSending';
import { type Documents, documentRequests, type SentDocuments } from './documentRequests';

/**
 * Requests the incentive with these documents, once for each receipt. `earlier` is set if the user first has
 * to say whether the request before it was for the same purchase. Call `endEarlier` after the answer.
 */
export function useDocumentsRequest(documents: Documents) {
  const requests = useReceiptRequests();
  const [earlier, setEarlier] = useState<SentDocuments>();
  /** The last receipt that has arrived. The form stays open if the user looks at another screen. */
  const sentReceipt = useRef('');
  const { receiptUrl } = documents;

  const [send, isSending] = useSending([documents.merchantName], async () => {
    if (sentReceipt.current === receiptUrl) return true;
    const outcome = await requests.send(documents);
    if (typeof outcome === 'object') {
      setEarlier(outcome);
      return undefined;
    }
    if (outcome) sentReceipt.current = receiptUrl;
    return outcome;
  });

  const endEarlier = async () => {
    setEarlier(undefined);
    await requests.end();
  };
  return { send, isSending, earlier, endEarlier };
}

/** The signed-in person's requests with documents. */
export function useReceiptRequests() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { dataBalance } = useVornaBenefitsBalance();
  return documentRequests(client, {
    beneficiaryId: beneficiary.id,
    balanceId: dataBalance?.find(({ benefitType }) => benefitType === 'HEALTH')?.id,
  });
}
