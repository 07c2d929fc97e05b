import { useLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';
import type { Establishment } from '@/records/establishment';
import { useNewestRequest, withoutGaps } from '@/services/graphql';
import type { VariablesOf } from '@/services/graphql/schemas';
import { QUERY_ESTABLISHMENTS } from './documents';

type EstablishmentFilter = VariablesOf<typeof QUERY_ESTABLISHMENTS>['filter'];

/** `establishments` are in the gateway's order, and undefined after a failure. */
type Found = { establishments?: readonly Establishment[] };

/** Searches for establishments. A new search cancels the earlier one, whose result is then undefined. */
export function useFindEstablishments() {
  const [run] = useLazyQuery(QUERY_ESTABLISHMENTS);
  const ask = useNewestRequest(run);
  return useCallback(
    async (filter: EstablishmentFilter): Promise<Found | undefined> => {
      const answer = await ask({ filter: { ...filter, device: 'APP' } });
      if (!answer) return undefined;
      const { data, error } = answer;
      return error ? {} : { establishments: withoutGaps(data?.Establishment_establishments) };
    },
    [ask],
  );
}
