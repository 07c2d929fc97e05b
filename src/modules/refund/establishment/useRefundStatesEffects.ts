/*
 * Wraps the query for the states in a hook that gives the cleaned list, a loading flag and a
 * function to load it.
 */
import { useCallback } from 'react';
import { createQuestion, withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { QUERY_GET_STATES } from '../documents';
import { useRefundAnswer } from '../useRefundQuery';

/**
 * Both the list and its entries can be null, hence the two NonNullable.
 */
export type FederativeUnit = NonNullable<
  NonNullable<ResultOf<typeof QUERY_GET_STATES>['Refund_states']>[number]
>;

/** Loads the states of Brazil. Undefined if they could not be loaded. */
export function useRefundStatesEffects() {
  const { value: statesParsed, isLoading: loading, ask } = useRefundAnswer(states);
  // Stays the same while ask does; Ufs has it as an effect dependency.
  const getStatesFromApi = useCallback(() => ask({}), [ask]);
  return { statesParsed, getStatesFromApi, loading };
}

const states = createQuestion(QUERY_GET_STATES, {
  read: ({ Refund_states }) => withoutGaps(Refund_states),
  takesStored: true,
});
