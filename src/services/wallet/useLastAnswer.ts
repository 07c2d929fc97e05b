import type { ErrorLike } from '@apollo/client';
import { useCallback, useRef, useState } from 'react';

type Run<Data, Variables> = (options: { variables: Variables }) => Promise<{
  data?: Data;
  error?: ErrorLike;
  isStored?: boolean;
  variables?: Partial<Variables>;
}>;

type Reading<Data, Variables, Value> = {
  read: (data: Data) => Value;
  /** What a question is about: an answer about something else never stands in its place. */
  about?: (variables: Partial<Variables>) => unknown;
  /** Where nothing is known yet, the answer of an earlier visit stands in for a failed request. */
  takesStored?: boolean;
};

type State<Value> = {
  subject?: unknown;
  /** Absent until something is known. */
  value?: Value;
  /** On from the start, as every screen asks as soon as it is shown. */
  isLoading: boolean;
  /** The latest request brought nothing new; what was known before is still there. */
  hasFailed: boolean;
};

/**
 * Asks a query, and keeps what was known last while a newer answer is on its way and when none
 * comes. The reading has to stay the same between renders.
 */
export function useLastAnswer<Data, Variables, Value>(
  run: Run<Data, Variables>,
  reading: Reading<Data, Variables, Value>,
) {
  const [state, setState] = useState<State<Value>>({ isLoading: true, hasFailed: false });
  const latest = useRef<object>(undefined);

  const ask = useCallback(
    async (variables: Variables): Promise<void> => {
      const { read, about = nothingInParticular, takesStored = false } = reading;
      const subject = about(variables);
      const question = {};
      latest.current = question;
      setState(({ subject: before, value }) => ({
        subject,
        value: before === subject ? value : undefined,
        isLoading: true,
        hasFailed: false,
      }));

      const answer = await run({ variables }).catch(() => undefined);
      if (latest.current !== question) return;
      const { data, error, isStored = false, variables: answered = {} } = answer ?? {};
      const isNew = Boolean(data) && !error && !isStored;
      const canStandIn = isStored && takesStored && about(answered) === subject;
      setState(({ value }) => ({
        subject,
        value: data && (isNew || (canStandIn && value === undefined)) ? read(data) : value,
        isLoading: false,
        hasFailed: !isNew,
      }));
    },
    [run, reading],
  );
  return { ...state, ask };
}

const nothingInParticular = () => undefined;
