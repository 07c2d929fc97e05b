import type { ErrorLike } from '@apollo/client';
import { useCallback, useRef } from 'react';

export type Run<Data, Variables> = (options: { variables: Variables }) => Promise<{
  data?: Data;
  error?: ErrorLike;
  isStored?: boolean;
  failure?: ErrorLike;
  variables?: Partial<Variables>;
}>;

/** How a request went. One that has failed may still have data: those of an earlier time. */
export type Outcome<Data> = { data?: Data; error?: ErrorLike; isStored: boolean };

/**
 * Asks the gateway for one thing at a time: a request that a newer one has replaced, or that the end
 * of its session has cut off, gives nothing. What is asked about, such as a card, `about` tells of the variables: a
 * stored answer about another one is none.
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

      const { data, error, isStored = false, failure, variables: answered = {} } = answer;
      if (isStored && about(answered) !== about(variables)) {
        return { error: failure, isStored: false };
      }
      return { data, error, isStored };
    },
    [run, about],
  );
}

const nothing = () => undefined;
