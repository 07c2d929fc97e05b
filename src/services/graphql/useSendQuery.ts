import type { ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { DocumentNode } from 'graphql';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { watchRequests } from '@/services/session-reset';
import { getItem, setItem } from '@/services/storage/plain';
import type { Ahead } from './ahead';

export type Answer<Data, Variables> = {
  data?: Data;
  error?: ErrorLike;
  /** The variables of the request that brought these data. It may not be the last request. */
  variables?: Partial<Variables>;
  /** Whether the request failed and the data are those of the last successful one. */
  isStored?: boolean;
  /** Why the request failed if `isStored` is true. Without a stored answer the reason is in `error`. */
  failure?: ErrorLike;
  /** The data of an answer in which some fields have failed. These fields are null. */
  incomplete?: Data;
};

export type FallbackOptions<Data, Variables extends OperationVariables> = {
  /** Uses the answer of a request that was sent before this screen opened. */
  ahead?: Ahead<Data, Variables>;
  /** For data that must not be written to the phone: a failed request then has no answer. */
  isNeverStored?: boolean;
};

/**
 * Gives a function that sends a query. If the request fails, it gives the last successful answer. Only
 * one answer is kept for each document, so compare the variables of the answer with yours. A new request
 * cancels the last one, and so does leaving the screen: the promise of a cancelled request fails.
 */
export function useSendQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { ahead, isNeverStored = false }: FallbackOptions<Data, Variables> = {},
) {
  const client = useApolloClient();
  const key = useMemo(() => keyOf(document), [document]);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  return useCallback(
    ({ variables }: { variables: Variables }): Promise<Answer<Data, Variables>> => {
      running.current?.abort();
      const request = new AbortController();
      running.current = request;
      const { signal } = request;
      const isGivenUp = watchRequests();
      const checkWanted = () => {
        if (signal.aborted) throw new Error('The request was cancelled');
        if (isGivenUp()) throw new Error('The session has ended');
      };

      const receive = async (): Promise<Answer<Data, Variables>> => {
        const early = await ahead?.take(variables)?.catch(() => undefined);
        const isGood = early?.data && !early.error;
        const { data, error } = isGood
          ? early
          : await client.query({
              query: document,
              variables,
              fetchPolicy: 'no-cache',
              errorPolicy: 'all',
              context: { fetchOptions: { signal } },
            });
        checkWanted();
        const answer: Answer<Data, Variables> = { data, error, variables };
        if (isNeverStored) return answer;
        // An answer of errors alone has null as its data.
        if (error) return { ...(await withStored(key, answer)), incomplete: data ?? undefined };
        if (data) await store(key, data, variables);
        return answer;
      };
      const answer = receive().then((received) => {
        checkWanted();
        return received;
      });
      // Avoids an unhandled rejection: callers may not wait for a request that was cancelled.
      answer.catch(() => undefined);
      return answer;
    },
    [client, document, key, ahead, isNeverStored],
  );
}

export const keyOf = (document: DocumentNode) =>
  `cache-${bytesToHex(md5(utf8ToBytes(JSON.stringify(document.definitions))))}`;

/** Stores the data under the key, as earlier versions of the app did, and the variables beside them. */
export async function store(key: string, data: unknown, variables: unknown) {
  await Promise.all([
    setItem(key, JSON.stringify(data)),
    setItem(variablesKey(key), JSON.stringify(variables)),
  ]).catch(() => undefined);
}

export async function withStored<Data, Variables extends OperationVariables>(
  key: string,
  failed: Answer<Data, Variables>,
): Promise<Answer<Data, Variables>> {
  const [data, variables] = await Promise.all([getItem(key), getItem(variablesKey(key))]).catch(
    () => [],
  );
  if (!data) return failed;
  return {
    data: JSON.parse(data),
    variables: variables ? JSON.parse(variables) : undefined,
    isStored: true,
    failure: failed.error,
  };
}

const variablesKey = (key: string) => `${key}-variables`;
