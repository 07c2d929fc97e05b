import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { onSessionReset } from '@/services/session-reset';

/** Asks before the screen that needs the answer is there. */
export type Ahead<Data, Variables extends OperationVariables> = {
  ask: (client: ApolloClient, variables: Variables) => void;
  /** The first who asks the same takes the answer over, also while it is on its way. */
  take: (variables: Variables | undefined) => Promise<ApolloClient.QueryResult<Data>> | undefined;
};

/** After that it is too old to stand for a new one. */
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
      // Nobody may come for it.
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
