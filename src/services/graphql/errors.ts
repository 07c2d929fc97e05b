import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

// Screens recognise failures of the connection by these exact texts.
export const NETWORK_REQUEST_FAILED = 'Network error: Network request failed';
export const TIMEOUT_EXCEEDED = 'Network error: Timeout exceeded';

/** An error as the gateways send it, with more than its message. */
type GatewayError = GraphQLFormattedError & {
  statusCode?: number;
  /** Error texts by the name of the field. */
  state?: Record<string, string[]>;
  /** Error texts by the path of the field, such as "address.street". */
  validationErrors?: Record<string, string[]>;
};

/** The errors in a gateway's answer. Empty if the request failed for another reason. */
export const graphQLErrorsOf = (error: unknown): readonly GatewayError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

/** Whether the phone was offline or the answer took too long. */
export const isConnectionError = (error: unknown): boolean =>
  error instanceof Error && [NETWORK_REQUEST_FAILED, TIMEOUT_EXCEEDED].includes(error.message);
