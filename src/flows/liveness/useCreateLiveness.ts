/*
 * Sends the mutation through livenessClient and returns a thrown error as part of the answer, so
 * the caller reads data and error from one object.
 */
import { useCallback, useState } from 'react';
import { livenessGql } from '@/services/graphql/schemas';
import { livenessClient } from './livenessClient';
import type { CreateLivenessDto } from './types';

const MUTATION_CREATE_LIVENESS = livenessGql(`
  mutation createLiveness($input: CreateLivenessDto!) {
    createLiveness(input: $input) {
      livenessUrl
      id
      callbackUri
    }
  }
`);

/** Creates a session at the liveness service. Doesn't throw: the answer has data or an error. */
export const useCreateLiveness = () => {
  const [loading, setLoading] = useState(false);

  // Without dependencies the function stays the same between renders.
  const createLivenessAsync = useCallback(async (input: CreateLivenessDto) => {
    setLoading(true);
    try {
      const mutation = MUTATION_CREATE_LIVENESS;
      // The await matters: without it a rejection would bypass the catch, and loading would end
      // before the answer.
      return await livenessClient.mutate({ mutation, variables: { input } });
    } catch (error) {
      return { data: undefined, error };
    } finally {
      setLoading(false);
    }
  }, []);

  return { createLivenessAsync, loading };
};
