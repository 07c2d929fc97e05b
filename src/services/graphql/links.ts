import { ApolloLink, HttpLink } from '@apollo/client';
import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import type { GraphQLFormattedError } from 'graphql';
import { catchError, map, throwError, timeout } from 'rxjs';
import { GraphqlFailed, withoutDigits } from '@/services/analytics';
import { untilCancelled } from '@/services/session-reset';
import { getItem } from '@/services/storage/plain';
import { NETWORK_REQUEST_FAILED, TIMEOUT_EXCEEDED } from './errors';

/** The app stops waiting for an answer after this time. */
export const LONGEST_REQUEST = 30_000;

/**
 * Sends requests to a gateway. The message of an error always becomes a text, perhaps an empty one. If a
 * change was made, errors beside it don't reach the caller. They only do for requests with `needsAllFields`
 * in their context, which are sent for the fields of their answer.
 */
export const gatewayLink = (uri: string) =>
  ApolloLink.from([
    new ApolloLink((operation, forward) =>
      forward(operation).pipe(
        map(withTexts),
        map((answer) =>
          operation.operationType === 'mutation' && !operation.getContext().needsAllFields
            ? withoutSideErrors(answer)
            : answer,
        ),
      ),
    ),
    new HttpLink({
      uri,
      enhancedClientAwareness: { transport: false },
      // The medications' searches send variables that their documents do not declare.
      includeUnusedVariables: true,
    }),
  ]);

function withTexts(answer: ApolloLink.Result): ApolloLink.Result {
  if (!('errors' in answer) || !answer.errors) return answer;
  return {
    ...answer,
    errors: answer.errors.map((error) => ({ ...error, message: textOf(error.message) })),
  };
}

function textOf(message: unknown): string {
  if (typeof message === 'string') return message;
  return message ? JSON.stringify(message) : '';
}

/** Without this, people would make a change again because a side field of its answer has failed. */
function withoutSideErrors(answer: ApolloLink.Result): ApolloLink.Result {
  if (!('errors' in answer) || !answer.errors || !isMade(answer.data)) return answer;
  const { errors, ...rest } = answer;
  logErrors(errors);
  return rest;
}

/** Whether each field of a mutation has an answer. If a change was refused, it is null or false. */
function isMade(data: object | null | undefined): boolean {
  const answers = Object.values(data ?? {});
  return answers.length > 0 && answers.every(Boolean);
}

export const createErrorLink = () =>
  new ErrorLink(({ error }) => {
    if (CombinedGraphQLErrors.is(error)) logErrors(error.errors);
  });

function logErrors(errors: readonly GraphQLFormattedError[]): void {
  for (const { message, path } of errors) {
    GraphqlFailed({
      risk: 'high',
      message: withoutDigits(message),
      type: 'graphql',
      // Some gateways send a text. A failure here would keep the answer from the screen.
      path: Array.isArray(path) ? path.join('.') : path,
    });
  }
}

export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({ first: LONGEST_REQUEST, with: () => throwError(() => new Error(TIMEOUT_EXCEEDED)) }),
  ),
);

export const headerLink = new SetContextLink(async ({ headers = {} }) => {
  const token = await getItem('token');
  const { Authorization, authorization, Accept, accept, ...others } = headers;
  return {
    headers: {
      ...others,
      Authorization: Authorization || authorization || (token ? `Bearer ${token}` : ''),
      Accept: 'application/json',
    },
  };
});

/** Gives failures of the connection the texts by which the screens recognise them. */
export const networkErrorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(catchError((error) => throwError(() => asNetworkError(error)))),
);

function asNetworkError(error: unknown): unknown {
  // If the connection ends early, Android treats the incomplete answer as a complete one.
  const isBrokenOff = ServerParseError.is(error) && error.response.ok;
  if (isBrokenOff || (!ServerError.is(error) && !ServerParseError.is(error))) {
    return new Error(NETWORK_REQUEST_FAILED, { cause: error });
  }
  error.message = `Network error: ${error.message}`;
  return error;
}

/** Lets requests be cancelled, except those with `outlivesSession` in their context. */
export const cancelLink = new ApolloLink((operation, forward) => {
  const answer = forward(operation);
  return operation.getContext().outlivesSession ? answer : untilCancelled(answer);
});
