import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { type Question, useAnswer, useSendQuery } from '@/services/graphql';
import { renewBinding } from '@/services/refund';

/** `useAnswer` for questions about refunds. */
export const useRefundAnswer = <Data, Variables extends OperationVariables, Value>(
  question: Question<Data, Variables, Value>,
) => useAnswer(question, useBinding());

/** `useSendQuery` for queries about refunds. */
export function useRefundQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
) {
  const bind = useBinding();
  const run = useSendQuery(document);
  return useCallback(
    async (options: { variables: Variables }) => {
      await bind();
      return run(options);
    },
    [bind, run],
  );
}

/** Binds the session to the card if needed, because the gateway only answers bound sessions. */
function useBinding() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const isSignedIn = Boolean(beneficiary.id);
  const cardNumber = beneficiary.activeCard?.number ?? '';
  return useCallback(async () => {
    // At a sign-out the person's data are deleted while the screen is still open.
    if (!isSignedIn) throw new Error('The session has ended');
    await renewBinding(client, cardNumber);
  }, [client, isSignedIn, cardNumber]);
}
