import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useState } from 'react';
import { withoutGaps } from '@/services/graphql';
import { QUERY_MOTIVES } from './documents';

/** A subject that the user can choose in the form. */
export type MotiveOption = { label: string; value: string };

type Subject = { description?: string | null; id?: string | null };

/** Loads the subjects of messages to customer service. Undefined until they are loaded. */
export function useMotives() {
  const client = useApolloClient();
  const [motives, setMotives] = useState<readonly MotiveOption[]>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    setHasFailed(false);
    try {
      const { data, error } = await client.query({
        query: QUERY_MOTIVES,
        fetchPolicy: 'no-cache',
        errorPolicy: 'all',
      });
      if (!data?.Myprofile_motives) throw new Error('No subjects came');
      const subjects = transformResponse(withoutGaps(data.Myprofile_motives));
      // Without any subject the form can't be sent, so people need another try.
      if (error && subjects.length === 0) throw error;
      setMotives(subjects);
    } catch {
      setHasFailed(true);
    }
  }, [client]);

  useEffect(() => {
    void load();
  }, [load]);

  return { motives, hasFailed, reload: load };
}

/** Leaves out subjects whose text or id has failed. */
const transformResponse = (subjects: readonly Subject[]): MotiveOption[] =>
  subjects.flatMap(({ description, id }) =>
    description && id ? [{ label: description, value: id }] : [],
  );
