import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback } from 'react';
import { graphQLErrorsOf, useNewestRequest } from '@/services/graphql';
import { useRefundQuery } from './useRefundQuery';

/** The result of a search. Undefined if a newer search has replaced it or the session has ended. */
type Outcome<Data> =
  | { readonly kind: 'found'; readonly data: Data }
  /** The gateway has answered with an error. */
  | { readonly kind: 'refused' }
  | { readonly kind: 'unanswered' }
  | undefined;

/** Asks the gateway about one thing. Stored answers about other things are not used. */
export function useLookup<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
) {
  const ask = useNewestRequest(useRefundQuery(document), JSON.stringify);
  return useCallback(
    async (variables: Variables): Promise<Outcome<Data>> => {
      const answer = await ask(variables);
      if (!answer) return undefined;
      const { data, error } = answer;
      if (data && !error) return { kind: 'found', data };
      return { kind: graphQLErrorsOf(error).length > 0 ? 'refused' : 'unanswered' };
    },
    [ask],
  );
}
