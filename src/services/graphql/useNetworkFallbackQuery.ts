import {
  type ErrorLike,
  type MaybeMasked,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useLazyQuery } from '@apollo/client/react';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { DocumentNode } from 'graphql';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { getItem, setItem } from '@/services/storage/plain';
import type { Ahead } from './ahead';
import { watchRequests } from './requests';

type Answer<Data, Variables> = {
  data?: MaybeMasked<Data>;
  error?: ErrorLike;
  /** The variables of the request that brought these data. It may not be the last request. */
  variables?: Partial<Variables>;
  /** Whether the request failed and the data are those of the last successful one. */
  isStored?: boolean;
  /** Why the request failed if `isStored` is true. Without a stored answer the reason is in `error`. */
  failure?: ErrorLike;
};

type Options<Data, Variables extends OperationVariables> = Pick<
  useLazyQuery.Options<Data, Variables>,
  'client' | 'fetchPolicy'
> & {
  /** Uses the answer of a request that was sent before this screen opened. */
  ahead?: Ahead<Data, Variables>;
};

type NetworkFallbackResult<Data, Variables = OperationVariables> = Answer<Data, Variables> & {
  called: boolean;
  loading: boolean;
  networkStatus: NetworkStatus;
  refetch: () => Promise<unknown>;
};

type Run<Data, Variables extends OperationVariables> = (
  ...options: Parameters<useLazyQuery.ExecFunction<Data, Variables>>
) => Promise<Answer<Data, Variables>>;

/**
 * A lazy query that gives its last successful answer if a request fails. Only one answer is kept for
 * each document, so compare the variables of the answer with yours.
 */
export function useNetworkFallbackQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { ahead, ...options }: Options<Data, Variables> = {},
): [Run<Data, Variables>, NetworkFallbackResult<Data, Variables>] {
  const key = useMemo(() => keyOf(document), [document]);
  const [send, latest] = useLazyQuery(document, options);
  const [result, setResult] = useState<NetworkFallbackResult<Data, Variables>>(latest);
  const latestIsGivenUp = useRef(watchRequests());

  useEffect(() => {
    let isLatest = true;
    settle(key, latest, latestIsGivenUp.current).then((settled) => {
      if (isLatest) setResult(settled);
    });
    return () => {
      isLatest = false;
    };
  }, [key, latest]);

  const run: Run<Data, Variables> = useCallback(
    (...args) => {
      const isGivenUp = watchRequests();
      latestIsGivenUp.current = isGivenUp;
      const receive = async () => {
        const variables = args[0]?.variables;
        const taken = ahead?.take(variables);
        const early = taken && (await taken.catch(() => undefined));
        const isGood = early?.data && !early.error;
        if (isGood) await store(key, early.data, variables, isGivenUp);
        const sent = { ...(isGood ? early : await send(...args)), variables };
        const answer = sent.error ? await withStored(key, sent) : sent;
        if (isGivenUp()) throw new Error('The session has ended');
        return answer;
      };
      const answer = receive();
      // Avoids an unhandled rejection: callers may not wait for a request that was replaced or cancelled.
      answer.catch(() => undefined);
      return answer;
    },
    [send, key, ahead],
  );
  return [run, result];
}

const keyOf = (document: DocumentNode) =>
  `cache-${bytesToHex(md5(utf8ToBytes(JSON.stringify(document.definitions))))}`;

async function settle<Data, Variables>(
  key: string,
  result: NetworkFallbackResult<Data, Variables>,
  isGivenUp: () => boolean,
) {
  if (result.networkStatus === NetworkStatus.error) return withStored(key, result);
  const { data, variables, loading } = result;
  // During a request `data` is still that of the last one, which may be older than the stored answer.
  if (data && !loading) await store(key, data, variables, isGivenUp);
  return result;
}

/** Stores the data under the key, as earlier versions of the app did, and the variables beside them. */
async function store(key: string, data: unknown, variables: unknown, isGivenUp: () => boolean) {
  // The person has signed out, and the next person must not get this answer.
  if (isGivenUp()) return;
  await Promise.all([
    setItem(key, JSON.stringify(data)),
    setItem(variablesKey(key), JSON.stringify(variables ?? {})),
  ]).catch(() => undefined);
}

async function withStored<Result extends Answer<unknown, unknown>>(key: string, failed: Result) {
  const [data, variables] = await Promise.all([getItem(key), getItem(variablesKey(key))]).catch(
    () => [],
  );
  if (!data) return failed;
  const { error: failure } = failed;
  return {
    ...failed,
    data: JSON.parse(data),
    variables: variables ? JSON.parse(variables) : undefined,
    error: undefined,
    isStored: true,
    failure,
  };
}

const variablesKey = (key: string) => `${key}-variables`;
