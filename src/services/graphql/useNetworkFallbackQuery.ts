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
import { useCallback, useEffect, useMemo, useState } from 'react';
import { getItem, setItem } from '@/services/storage/plain';

type Answer<Data> = { data?: MaybeMasked<Data>; error?: ErrorLike };

type Options<Data, Variables extends OperationVariables> = Pick<
  useLazyQuery.Options<Data, Variables>,
  'client' | 'fetchPolicy'
>;

export type NetworkFallbackResult<Data> = Answer<Data> & {
  called: boolean;
  loading: boolean;
  networkStatus: NetworkStatus;
  refetch: () => Promise<unknown>;
};

type Run<Data, Variables extends OperationVariables> = (
  ...options: Parameters<useLazyQuery.ExecFunction<Data, Variables>>
) => Promise<Answer<Data>>;

/**
 * A lazy query that answers with its last good answer when a request fails. One answer is kept for
 * each document, whatever the variables.
 */
export function useNetworkFallbackQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: Options<Data, Variables> = {},
): [Run<Data, Variables>, NetworkFallbackResult<Data>] {
  const key = useMemo(() => keyOf(document), [document]);
  const [send, latest] = useLazyQuery(document, options);
  const [result, setResult] = useState<NetworkFallbackResult<Data>>(latest);

  useEffect(() => {
    let isLatest = true;
    settle(key, latest).then((settled) => {
      if (isLatest) setResult(settled);
    });
    return () => {
      isLatest = false;
    };
  }, [key, latest]);

  const run: Run<Data, Variables> = useCallback(
    (...args) => {
      const answer = send(...args).then((sent) => (sent.error ? withStored(key, sent) : sent));
      // Fails only when a newer run replaces this one, and then nobody may be waiting for it.
      answer.catch(() => undefined);
      return answer;
    },
    [send, key],
  );
  return [run, result];
}

const keyOf = (document: DocumentNode) =>
  `cache-${bytesToHex(md5(utf8ToBytes(JSON.stringify(document.definitions))))}`;

async function settle<Result extends NetworkFallbackResult<unknown>>(key: string, result: Result) {
  if (result.networkStatus === NetworkStatus.error) return withStored(key, result);
  if (result.data) await setItem(key, JSON.stringify(result.data)).catch(() => undefined);
  return result;
}

async function withStored<Result extends Answer<unknown>>(key: string, failed: Result) {
  const stored = await getItem(key).catch(() => null);
  return stored ? { ...failed, data: JSON.parse(stored), error: undefined } : failed;
}
