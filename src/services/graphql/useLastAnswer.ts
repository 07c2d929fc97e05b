import { useCallback, useState, useSyncExternalStore } from 'react';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import type { Answers } from './answers';
import { type Outcome, type Run, useNewestRequest } from './useNewestRequest';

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
        // Cut off, unless a newer request has taken its place.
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
