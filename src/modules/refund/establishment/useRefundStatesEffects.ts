import { useCallback } from 'react';
import { createAnswers, type Question, useLastAnswer, withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_GET_STATES } from '../documents';
import { useRefundQuery } from '../useRefundQuery';

export type FederativeUnit = NonNullable<
  NonNullable<ResultOf<typeof QUERY_GET_STATES>['Refund_states']>[number]
>;

/** Loads the states of Brazil. Undefined if they could not be loaded. */
export function useRefundStatesEffects() {
  const run = useRefundQuery(QUERY_GET_STATES);
  const { value: statesParsed, isLoading: loading, ask } = useLastAnswer(run, states);
  const getStatesFromApi = useCallback(() => ask({}), [ask]);
  return { statesParsed, getStatesFromApi, loading };
}

const states: Question<typeof QUERY_GET_STATES, readonly FederativeUnit[]> = {
  read: ({ Refund_states }) => withoutGaps(Refund_states),
  answers: createAnswers(),
  takesStored: true,
};
