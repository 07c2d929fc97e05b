import { CONNECTION_ERROR } from '@/services/connectivity';
import { isConnectionError } from '@/services/graphql';

const GENERAL = 'Ooops, algo deu errado! Tente novamente mais tarde.';

/** What to tell of a step that failed: that there is no connection, else the step's own text. */
export const failureText = (failure: unknown, text = GENERAL) =>
  isConnectionError(failure) || isUnanswered(failure) ? CONNECTION_ERROR : text;

/** Requests that don't go through a gateway's client fail with the platform's own errors. */
const isUnanswered = (failure: unknown) =>
  failure instanceof TypeError ||
  (failure instanceof Object && 'name' in failure && failure.name === 'AbortError');
