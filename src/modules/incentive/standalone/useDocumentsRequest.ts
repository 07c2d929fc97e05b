import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import { useVornaBenefitsBalance } from '@/services/wallet';
import { useSending } from '../request/useSending';
import { type Documents, documentRequests, type SentDocuments } from './documentRequests';

/**
 * Requests the incentive with these documents, once for each receipt. `earlier` is set if the user first has
 * to say whether the request before it was for the same purchase. Call `endEarlier` after the answer.
 */
export function useDocumentsRequest(documents: Documents) {
  const { navigate } = useNavigation();
  const requests = useReceiptRequests();
  const [earlier, setEarlier] = useState<SentDocuments>();
  /** Whether the form's request has arrived. Then the form can't send another one. */
  const isSent = useRef(false);

  // The request may have arrived while the user looked at a document.
  useFocusEffect(
    useCallback(() => {
      if (isSent.current) navigate('incentive/documentsSentConfirm');
    }, [navigate]),
  );

  const [send, isSending] = useSending([documents.merchantName], async () => {
    if (isSent.current) return true;
    const outcome = await requests.send(documents);
    if (typeof outcome === 'object') {
      setEarlier(outcome);
      return undefined;
    }
    isSent.current = outcome;
    return outcome;
  });

  const endEarlier = async () => {
    setEarlier(undefined);
    await requests.end();
  };
  return { send, isSending, earlier, endEarlier };
}

/** The signed-in person's requests with receipts. */
export function useReceiptRequests() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { dataBalance } = useVornaBenefitsBalance();
  return documentRequests(client, {
    beneficiaryId: beneficiary.id,
    balanceId: dataBalance?.find(({ benefitType }) => benefitType === 'HEALTH')?.id,
  });
}
