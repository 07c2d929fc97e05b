import type { ErrorLike } from '@apollo/client';
import { useCallback, useRef } from 'react';

export type Run<Data, Variables> = (options: { variables: Variables }) => Promise<{
  data?: Data;
  error?: ErrorLike;
  isStored?: boolean;
  failure?: ErrorLike;
  incomplete?: Data;
  variables?: Partial<Variables>;
}>;

/**
 * The result of a request. A failed request may have the data of an earlier one. `incomplete` is what it
 * brought itself although some fields failed.
 */
export type Outcome<Data> = {
  data?: Data;
  error?: ErrorLike;
  isStored: boolean;
  incomplete?: Data;
};

/**
 * Lets only the newest request give an answer. A request that was replaced by a newer one, or cancelled
 * at the end of the session, gives undefined. `about` finds in the variables what the request is about,
 * such as a card: a stored answer about another card is not used.
 */
export function useNewestRequest<Data, Variables>(
  run: Run<Data, Variables>,
  about: (variables: Partial<Variables>) => unknown = nothing,
) {
  const latest = useRef<object>(undefined);
  return useCallback(
    async (variables: Variables): Promise<Outcome<Data> | undefined> => {
      const request = {};
      latest.current = request;
      const answer = await run({ variables }).catch(() => undefined);
      if (!answer || latest.current !== request) return undefined;

      const { data, error, isStored = false, incomplete, variables: answered = {} } = answer;
      if (isStored && about(answered) !== about(variables)) {
        return { error: answer.failure, isStored: false, incomplete };
      }
      return { data, error, isStored, incomplete };
    },
    [run, about],
  );
}

const nothing = () => undefined;
