import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { onSessionReset } from '@/services/session-reset';

/** Sends a request before the screen that needs its answer opens. */
export type Ahead<Data, Variables extends OperationVariables> = {
  ask: (client: ApolloClient, variables: Variables) => void;
  /** Gives the answer, or its promise, to the first caller with the same variables. */
  take: (variables: Variables | undefined) => Promise<ApolloClient.QueryResult<Data>> | undefined;
};

/** After this many milliseconds an answer is too old to be used. */
const LASTS = 60_000;

export function createAhead<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
): Ahead<Data, Variables> {
  let asked:
    | { variables: Variables; at: number; answer: Promise<ApolloClient.QueryResult<Data>> }
    | undefined;
  onSessionReset(() => {
    asked = undefined;
  });

  return {
    ask: (client, variables) => {
      const answer = client.query({
        query,
        variables,
        fetchPolicy: 'no-cache',
        errorPolicy: 'all',
      });
      // Avoids an unhandled rejection if nobody takes the answer.
      answer.catch(() => undefined);
      asked = { variables, at: Date.now(), answer };
    },
    take: (variables) => {
      const isTheSame = JSON.stringify(asked?.variables) === JSON.stringify(variables);
      if (!asked || !isTheSame || Date.now() - asked.at > LASTS) return undefined;
      const { answer } = asked;
      asked = undefined;
      return answer;
    },
  };
}
