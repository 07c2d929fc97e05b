import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNetworkFallbackQuery } from '@/services/graphql';
import { renewBinding } from '@/services/refund';

/** A query about refunds. The gateway only answers sessions that are bound to the card. */
export function useRefundQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
) {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const isSignedIn = Boolean(beneficiary.id);
  const cardNumber = beneficiary.activeCard?.number ?? '';
  const [run] = useNetworkFallbackQuery(document);
  return useCallback(
    async (...options: Parameters<typeof run>) => {
      // At a sign-out the person's data are deleted while the screen is still open.
      if (!isSignedIn) throw new Error('The session has ended');
      await renewBinding(client, cardNumber);
      return run(...options);
    },
    [client, isSignedIn, cardNumber, run],
  );
}
