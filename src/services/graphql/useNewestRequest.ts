import { useCallback, useRef } from 'react';
import type { Answer } from './useSendQuery';

/**
 * Lets only the newest request give an answer. A request that was replaced by a newer one, or cancelled
 * at the end of the session, gives undefined. `about` finds in the variables what the request is about,
 * such as a card: a stored answer about another card is not used.
 */
export function useNewestRequest<Data, Variables>(
  run: (options: { variables: Variables }) => Promise<Answer<Data, Variables>>,
  about: (variables: Partial<Variables>) => unknown = nothing,
) {
  const latest = useRef<object>(undefined);
  return useCallback(
    async (variables: Variables): Promise<Answer<Data, Variables> | undefined> => {
      const request = {};
      latest.current = request;
      const answer = await run({ variables }).catch(() => undefined);
      if (!answer || latest.current !== request) return undefined;

      const { isStored, variables: answered = {}, failure, incomplete } = answer;
      if (isStored && about(answered) !== about(variables)) return { error: failure, incomplete };
      return answer;
    },
    [run, about],
  );
}

const nothing = () => undefined;
