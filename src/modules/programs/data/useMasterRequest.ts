import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback, useEffect, useRef, useState } from 'react';
import { serviceClient } from '@/services/service-token';
import { settings } from '@/settings';

interface Progress {
  loading: boolean;
  /** The error of the last request. The next request removes it. */
  error: unknown;
}

interface MasterQuery<Data> extends Progress {
  /** The last successful answer. */
  data: Data | null;
  /** Sends the query again. Gives the answer, or null after a failure: it never throws. */
  refetch: () => Promise<Data | null>;
}

interface MasterMutation<Data, Variables> extends Progress {
  mutate: (variables: Variables) => Promise<Data | null>;
}

/**
 * Sends a query or mutation to the programme service with the app's own token instead of the person's. A
 * query is sent at once, and always with its first variables. A mutation is sent when `mutate` is called.
 */
export function useMasterRequest<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  kind: 'query',
  variables: Variables,
): MasterQuery<Data>;
export function useMasterRequest<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  kind: 'mutation',
): MasterMutation<Data, Variables>;
export function useMasterRequest<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  kind: 'query' | 'mutation',
  firstVariables?: Variables,
): MasterQuery<Data> | MasterMutation<Data, Variables> {
  const isQuery = kind === 'query';
  const [variables] = useState(firstVariables);
  const [progress, setProgress] = useState<Progress>({ loading: isQuery, error: null });
  const [data, setData] = useState<Data | null>(null);
  const held = useRef<Data | null>(null);

  const run = useCallback(async (send: () => Promise<{ data?: Data | null }>) => {
    setProgress({ loading: true, error: null });
    try {
      const { data: answer = null } = await send();
      // Keeps the same object if the answer is the same, so that screens can compare objects to see a change.
      if (JSON.stringify(answer) !== JSON.stringify(held.current)) held.current = answer;
      setData(held.current);
      setProgress((last) => ({ ...last, loading: false }));
      return held.current;
    } catch (error) {
      setProgress({ loading: false, error });
      return null;
    }
  }, []);

  const refetch = useCallback(async () => {
    if (!variables) return null;
    // Does not use the cache, because it would mix up products of two programmes that have the same id.
    const options = { query: document, variables, fetchPolicy: 'no-cache' } as const;
    return run(() => client.query(options));
  }, [run, document, variables]);
  const mutate = useCallback(
    (given: Variables) => run(() => client.mutate({ mutation: document, variables: given })),
    [run, document],
  );

  useEffect(() => {
    if (isQuery) refetch();
  }, [isQuery, refetch]);

  return isQuery ? { ...progress, data, refetch } : { ...progress, mutate };
}

const client = serviceClient(settings.APIS_SSO_TAVELMIRA_API);
