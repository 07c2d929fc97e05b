import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback } from 'react';
import { answersTo, graphQLErrorsOf } from '@/services/graphql';
import { useRefundQuery } from './useRefundQuery';

/** What came of a question; nothing once nobody waits for it any more. */
type Outcome<Data> =
  | { readonly kind: 'found'; readonly data: Data }
  /** By the gateway. */
  | { readonly kind: 'refused' }
  | { readonly kind: 'unanswered' }
  | undefined;

/** Asks the gateway about one thing. What it has said about another one is no answer. */
export function useLookup<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
) {
  const ask = useRefundQuery(document);
  return useCallback(
    async (variables: Variables): Promise<Outcome<Data>> => {
      const answer = await ask({ variables }).catch(() => undefined);
      if (!answer) return undefined;
      const { data, error, failure } = answer;
      if (data && answersTo(variables, answer)) return { kind: 'found', data };
      return { kind: graphQLErrorsOf(error ?? failure).length > 0 ? 'refused' : 'unanswered' };
    },
    [ask],
  );
}
