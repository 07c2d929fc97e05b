import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import type { VariablesOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { readExtract, useVornaBenefitsBalance } from '@/services/wallet';
import { MUTATION_SEND_INCENTIVE_DOCUMENTS } from '../documents';
import { requestsOf } from '../request/requestsOf';
import { useSending } from '../request/useSending';
import { isListed, type SentDocuments } from './isListed';

/** Requests the incentive with these documents, once for each receipt. */
export function useDocumentsRequest(
  documents: VariablesOf<typeof MUTATION_SEND_INCENTIVE_DOCUMENTS>,
) {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { dataBalance } = useVornaBenefitsBalance();
  const { addWarning } = useStatus();
  /** The last receipt that has arrived. The form stays open if the user looks at another screen. */
  const sentReceipt = useRef('');
  const { receiptUrl, merchantName } = documents;

  const readStatement = () => {
    // If the balances aren't loaded yet, there is no id, and the statement has the entries of all balances.
    const balanceId = dataBalance?.find(({ benefitType }) => benefitType === 'HEALTH')?.id;
    return readExtract(client, { balanceId });
  };

  const requests = requestsOf<SentDocuments>({
    form: 'documents',
    beneficiaryId: beneficiary.id,
    hasArrived: async (sent) => isListed(await readStatement(), sent),
  });

  return useSending('incentive-documents', async () => {
    const earlier = await requests.settle();
    if (earlier) sentReceipt.current = earlier.receiptUrl;
    if (sentReceipt.current === receiptUrl) return true;
    if (earlier) {
      // The form of that request was left, or the app was ended. Only the user knows if it was this purchase.
      const message = `Sua solicitação anterior, para ${earlier.merchantName}, já foi enviada. Toque em Enviar se esta for de outra compra.`;
      addWarning({ message, isVorna: true });
      return undefined;
    }
    const earlierIds = (await readStatement()).map(
      ({ incentiveFriendlyId }) => incentiveFriendlyId,
    );
    const isSent = await requests.send({ receiptUrl, merchantName, earlierIds }, async () => {
      const mutation = MUTATION_SEND_INCENTIVE_DOCUMENTS;
      const { data } = await client.mutate({ mutation, variables: documents });
      return data?.VornaWallet_requestIncentive;
    });
    if (isSent) sentReceipt.current = receiptUrl;
    return isSent;
  });
}
