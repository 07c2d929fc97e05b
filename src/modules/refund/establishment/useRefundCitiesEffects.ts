import { useCallback } from 'react';
import { createAnswers, type Question, useLastAnswer, withoutGaps } from '@/services/graphql';
import { QUERY_GET_CITIES } from '../documents';
import { useRefundQuery } from '../useRefundQuery';

type City = { readonly id: string | null; readonly name: string | null };

/** Loads the cities of a state by its abbreviation. Undefined if they could not be loaded. */
export function useRefundCitiesEffects() {
  const run = useRefundQuery(QUERY_GET_CITIES);
  const { value: citiesParsed, isLoading: loading, ask } = useLastAnswer(run, cities);
  const getCitiesFromApi = useCallback((stateAbbrev: string) => ask({ stateAbbrev }), [ask]);
  return { citiesParsed, getCitiesFromApi, loading };
}

const cities: Question<typeof QUERY_GET_CITIES, readonly City[]> = {
  read: ({ Refund_cities }) => withoutGaps(Refund_cities),
  answers: createAnswers(),
  about: ({ stateAbbrev }) => stateAbbrev,
  takesStored: true,
};
