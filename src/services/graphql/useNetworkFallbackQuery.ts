import {
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useLazyQuery } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { keyOf, store, withStored } from './useSendQuery';

type Options<Data, Variables extends OperationVariables> = Pick<
  useLazyQuery.Options<Data, Variables>,
  'client' | 'fetchPolicy'
>;

type Result<Data> = {
  called: boolean;
  loading: boolean;
  data?: Data;
  error?: ErrorLike;
  networkStatus: NetworkStatus;
};

/**
 * No screen uses this yet. Gives the function that sends a query, and the current result. If a request
 * fails, the result has the data of the last successful one, and no error.
 */
export function useNetworkFallbackQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Options<Data, Variables>,
) {
  const key = useMemo(() => keyOf(document), [document]);
  const [run, latest] = useLazyQuery(document, options);
  const [result, setResult] = useState<Result<Data>>(latest);

  useEffect(() => {
    let isLatest = true;
    const settle = async (): Promise<Result<Data>> => {
      const { networkStatus, data, error, variables } = latest;
      if (networkStatus === NetworkStatus.error) {
        return { ...latest, error: undefined, ...(await withStored(key, { data, error })) };
      }
      if (networkStatus === NetworkStatus.ready && data) await store(key, data, variables);
      return latest;
    };
    settle().then((settled) => {
      if (isLatest) setResult(settled);
    });
    return () => {
      isLatest = false;
    };
  }, [key, latest]);

  return [run, result] as const;
}
