import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import type { VariablesOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { useVornaBenefitsBalance } from '@/services/wallet';
import { MUTATION_SEND_INCENTIVE_DOCUMENTS } from '../documents';
import { useSending } from '../request/useSending';
import { beginRequest, endRequest } from './openRequest';

/** Requests the incentive with these documents, once for each receipt. */
export function useDocumentsRequest(
  documents: VariablesOf<typeof MUTATION_SEND_INCENTIVE_DOCUMENTS>,
) {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { dataBalance } = useVornaBenefitsBalance();
  const { addWarning } = useStatus();
  /** The last receipt that this form has sent, and whether it has arrived. */
  const last = useRef({ receiptUrl: '', hasArrived: false });
  const { receiptUrl } = documents;
  const beneficiaryId = beneficiary.id ?? '';
  // Without it, the statement of all balances is searched.
  const balanceId = dataBalance?.find(({ benefitType }) => benefitType === 'HEALTH')?.id;

  return useSending({
    lock: 'incentive-documents',
    findUnsent: async () => {
      const isSame = last.current.receiptUrl === receiptUrl;
      if (isSame && last.current.hasArrived) return [];
      const earlier = await beginRequest(client, beneficiaryId, balanceId);
      if (!earlier) return [documents];
      if (isSame) {
        last.current.hasArrived = true;
        return [];
      }
      // The form of that request was left, or the app was ended. Only the user knows if it was this purchase.
      const message = `Sua solicitação anterior, para ${earlier.merchantName}, já foi enviada. Toque em Enviar se esta for de outra compra.`;
      addWarning({ message, isVorna: true });
      return undefined;
    },
    send: async () => {
      last.current = { receiptUrl, hasArrived: false };
      const mutation = MUTATION_SEND_INCENTIVE_DOCUMENTS;
      const { data } = await client.mutate({ mutation, variables: documents });
      if (!data?.VornaWallet_requestIncentive) return undefined;
      last.current.hasArrived = true;
      await endRequest(beneficiaryId);
      return data;
    },
  });
}
