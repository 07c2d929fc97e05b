import { CONNECTION_ERROR } from '@/services/connectivity';
import { NETWORK_REQUEST_FAILED } from '@/services/graphql';
import type { Status } from '@/services/status';

type Failure = { message: string } | undefined;

/** Whether a request has failed because the phone is offline. Only the error's text tells it. */
export const isOffline = (failure: Failure) => failure?.message === NETWORK_REQUEST_FAILED;

export const tellOffline = ({ addApiError }: Pick<Status, 'addApiError'>) =>
  addApiError({ message: CONNECTION_ERROR });

/** Told to people who wait for their first card, because the service needs its number. */
export const NEEDS_CARD = 'Você verá os medicamentos aqui assim que receber seu cartão.';

export const SEARCH_FAILED = 'Ocorreu um erro ao buscar os medicamentos';
