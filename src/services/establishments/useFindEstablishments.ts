import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef } from 'react';
import type { Establishment } from '@/records/establishment';
import type { VariablesOf } from '@/services/graphql/schemas';
import { QUERY_ESTABLISHMENTS } from './documents';

export type EstablishmentFilter = VariablesOf<typeof QUERY_ESTABLISHMENTS>['filter'];

/** In the gateway's order; absent after a failure. */
export type Found = { establishments?: readonly Establishment[] };

/**
 * A search for establishments. A later one takes its place: what the earlier one finds is nothing
 * then, whenever its answer comes.
 */
export function useFindEstablishments() {
  const client = useApolloClient();
  const latest = useRef<object>(undefined);
  // Nobody waits on a screen that is closed.
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  return useCallback(
    async (filter: EstablishmentFilter): Promise<Found | undefined> => {
      const search = {};
      latest.current = search;
      const { data, error } = await client
        .query({
          query: QUERY_ESTABLISHMENTS,
          variables: { filter: { ...filter, device: 'APP' } },
          fetchPolicy: 'no-cache',
        })
        .catch((reason: unknown) => ({ data: undefined, error: reason }));
      if (latest.current !== search) return undefined;
      if (error) return {};
      const found = data?.Establishment_establishments ?? [];
      return { establishments: found.filter((establishment) => establishment !== null) };
    },
    [client],
  );
}
