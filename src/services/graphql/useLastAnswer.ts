import type { ErrorLike } from '@apollo/client';
import { useCallback, useRef, useState, useSyncExternalStore } from 'react';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import type { Answers } from './answers';

type Run<Data, Variables> = (options: { variables: Variables }) => Promise<{
  data?: Data;
  error?: ErrorLike;
  isStored?: boolean;
  variables?: Partial<Variables>;
}>;

/** Made once, outside of components. */
export type Question<Document, Value> = {
  read: (data: ResultOf<Document>) => Value;
  answers: Answers<Value>;
  /** What is asked about, such as a balance: an answer about another one never stands in its place. */
  about?: (variables: Partial<VariablesOf<Document>>) => unknown;
  /** Where nothing is known yet, the answer of an earlier visit stands in for a failed request. */
  takesStored?: boolean;
};

type State = {
  subject: unknown;
  /** On from the start, as every screen asks as soon as it is shown. */
  isLoading: boolean;
  /** The latest request brought nothing new; what was known before is still there. */
  hasFailed: boolean;
};

/**
 * Asks the gateway, and gives what is known: also while a newer answer is on its way, when none
 * comes, and when another screen has asked. `value` is absent until something is known.
 */
export function useLastAnswer<Document, Value>(
  run: Run<ResultOf<Document>, VariablesOf<Document>>,
  question: Question<Document, Value>,
) {
  const { answers } = question;
  const [{ subject, ...progress }, setState] = useState<State>({
    subject: question.about ? NOTHING_YET : undefined,
    isLoading: true,
    hasFailed: false,
  });
  const latest = useRef<object>(undefined);
  const value = useSyncExternalStore(answers.subscribe, () => answers.get(subject));

  const ask = useCallback(
    async (variables: VariablesOf<Document>): Promise<void> => {
      const { read, about = () => undefined, takesStored = false } = question;
      const keep = answers.openForWriting();
      const request = { subject: about(variables) };
      latest.current = request;
      setState({ ...request, isLoading: true, hasFailed: false });

      const answer = await run({ variables }).catch(() => undefined);
      if (latest.current !== request) return;
      const { data, error, isStored = false, variables: answered = {} } = answer ?? {};
      const isNew = Boolean(data) && !error && !isStored;
      const canStandIn =
        isStored &&
        takesStored &&
        about(answered) === request.subject &&
        answers.get(request.subject) === undefined;
      if (data && (isNew || canStandIn)) keep(request.subject, read(data));
      setState({ ...request, isLoading: false, hasFailed: !isNew });
    },
    [run, question, answers],
  );
  return { value, ...progress, ask };
}

const NOTHING_YET = Symbol('nothing asked yet');
