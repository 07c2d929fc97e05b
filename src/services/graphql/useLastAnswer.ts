import { useCallback, useState, useSyncExternalStore } from 'react';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import type { Answers } from './answers';
import { type Outcome, type Run, useNewestRequest } from './useNewestRequest';

/** Describes a question. Create it once, outside of components. */
export type Question<Document, Value> = {
  read: (data: ResultOf<Document>) => Value;
  answers: Answers<Value>;
  /** The thing that the question is about, such as a balance. Answers are kept for each thing. */
  about?: (variables: Partial<VariablesOf<Document>>) => unknown;
  /** If a request fails and there is no answer yet, use the one stored in an earlier session. */
  takesStored?: boolean;
};

type State = {
  subject: unknown;
  /** True from the start, because every screen asks as soon as it opens. */
  isLoading: boolean;
  /** Whether the last request failed. An earlier answer is still shown then. */
  hasFailed: boolean;
};

/**
 * Asks the gateway and gives the last answer, even during a new request, after a failed one, and if
 * another screen has asked. `value` is undefined until there is an answer.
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
  const send = useNewestRequest(run, question.about);
  const value = useSyncExternalStore(answers.subscribe, () => answers.get(subject));

  const ask = useCallback(
    async (variables: VariablesOf<Document>): Promise<Outcome<ResultOf<Document>> | undefined> => {
      const { read, about = () => undefined, takesStored = false } = question;
      const keep = answers.openForWriting();
      const subject = about(variables);
      const asking = { subject, isLoading: true, hasFailed: false };
      setState(asking);

      const outcome = await send(variables);
      const failed = { subject, isLoading: false, hasFailed: true };
      if (!outcome) {
        // The request was cancelled, or a newer one has replaced it. Only the first is a failure.
        setState((state) => (state === asking ? failed : state));
        return undefined;
      }
      const { data, error, isStored } = outcome;
      const isNew = Boolean(data) && !error && !isStored;
      const canStandIn = isStored && takesStored && answers.get(subject) === undefined;
      if (data && (isNew || canStandIn)) keep(subject, read(data));
      setState({ ...failed, hasFailed: !isNew });
      return outcome;
    },
    [send, question, answers],
  );
  return { value, ...progress, ask };
}

const NOTHING_YET = Symbol('nothing asked yet');
