import { useCallback } from 'react';
import { createQuestion, withoutGaps } from '@/services/graphql';
import { QUERY_GET_CITIES } from '../documents';
import { useRefundAnswer } from '../useRefundQuery';

/** Loads the cities of a state by its abbreviation. Undefined if they could not be loaded. */
export function useRefundCitiesEffects() {
  const { value: citiesParsed, isLoading: loading, ask } = useRefundAnswer(cities);
  const getCitiesFromApi = useCallback((stateAbbrev: string) => ask({ stateAbbrev }), [ask]);
  return { citiesParsed, getCitiesFromApi, loading };
}

const cities = createQuestion(QUERY_GET_CITIES, {
  read: ({ Refund_cities }) => withoutGaps(Refund_cities),
  about: ({ stateAbbrev }) => stateAbbrev,
  takesStored: true,
});
