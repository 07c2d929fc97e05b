import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

// Screens tell failures of the connection by exactly these texts.
export const NETWORK_REQUEST_FAILED = 'Network error: Network request failed';
export const TIMEOUT_EXCEEDED = 'Network error: Timeout exceeded';

/** What the gateways say beside an error's message. */
type GatewayError = GraphQLFormattedError & {
  statusCode?: number;
  /** Texts by field name. */
  state?: Record<string, string[]>;
  /** Texts by dotted field path. */
  validationErrors?: Record<string, string[]>;
};

/** The errors that a gateway answered with; none for a failure of another kind. */
export const graphQLErrorsOf = (error: unknown): readonly GatewayError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

/** The device is offline, or the answer took too long. */
export const isConnectionError = (error: unknown): boolean =>
  error instanceof Error && [NETWORK_REQUEST_FAILED, TIMEOUT_EXCEEDED].includes(error.message);
