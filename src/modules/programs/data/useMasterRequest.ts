import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback, useEffect, useRef, useState } from 'react';
import { serviceClient } from '@/services/service-token';
import { settings } from '@/settings';

interface Progress {
  loading: boolean;
  /** Why the last run has failed, until the next one starts. */
  error: unknown;
}

interface MasterQuery<Data> extends Progress {
  /** The answer of the last run that went well. */
  data: Data | null;
  /** Asks again and gives the answer, or null if there is none. It never fails. */
  refetch: () => Promise<Data | null>;
}

interface MasterMutation<Data, Variables> extends Progress {
  mutate: (variables: Variables) => Promise<Data | null>;
}

/**
 * Sends a document of the programme service in the name of the app itself. A query runs at once, and
 * always with the variables that it was given first; a mutation runs when it is told to.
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
      // Screens tell by the record itself whether anything has changed.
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
    // A cache would mix up products of the same id from two programmes.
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
