import { isConnectionError } from '@/services/graphql';
import { CONNECTION_ERROR } from './useInitializingAccess';

export const GENERAL_ERROR = 'Ooops, algo deu errado! Tente novamente mais tarde.';

/** What to tell of something that failed: that there is no connection, else its own text. */
export const failureText = (failure: unknown, text = GENERAL_ERROR) =>
  isConnectionError(failure) || isUnanswered(failure) ? CONNECTION_ERROR : text;

/** Requests that don't go through a gateway's client fail with the platform's own errors. */
const isUnanswered = (failure: unknown) =>
  failure instanceof TypeError ||
  (failure instanceof Object && 'name' in failure && failure.name === 'AbortError') ||
  (failure instanceof Error && failure.message.startsWith(PHONES_FAILURE));

const PHONES_FAILURE = 'fetch failed: ';
