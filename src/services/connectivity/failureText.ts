import { isConnectionError } from '@/services/graphql';
import { CONNECTION_ERROR } from './useInitializingAccess';

export const GENERAL_ERROR = 'Ooops, algo deu errado! Tente novamente mais tarde.';

export const INTERNAL_ERROR = 'Houve um erro interno, tente novamente mais tarde!';

/** The message for a failure: that there is no connection, or else the given text. */
export const failureText = (failure: unknown, text = GENERAL_ERROR) =>
  isConnectionError(failure) || isUnanswered(failure) ? CONNECTION_ERROR : text;

/** Recognises the platform's own errors, for requests that don't use a gateway's client. */
const isUnanswered = (failure: unknown) =>
  failure instanceof TypeError ||
  (failure instanceof Object && 'name' in failure && failure.name === 'AbortError') ||
  (failure instanceof Error && failure.message.startsWith(PHONES_FAILURE));

const PHONES_FAILURE = 'fetch failed: ';
