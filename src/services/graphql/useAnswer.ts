import type { OperationVariables } from '@apollo/client';
import { useCallback, useState, useSyncExternalStore } from 'react';
import type { Question } from './createQuestion';
import { useNewestRequest } from './useNewestRequest';
import { type Answer, useSendQuery } from './useSendQuery';

type State = {
  subject: unknown;
  /** True from the start, because every screen asks as soon as it opens. */
  isLoading: boolean;
  /** Whether the last request failed. An earlier answer is still shown then. */
  hasFailed: boolean;
};

/**
 * Asks the gateway and gives the last answer, even during a new request, after a failed one, and if
 * another screen has asked. `value` is undefined until there is an answer. `prepare` runs before each
 * request; if it fails, so does the request.
 */
export function useAnswer<Data, Variables extends OperationVariables, Value>(
  question: Question<Data, Variables, Value>,
  prepare?: () => Promise<unknown>,
) {
  const { document, answers } = question;
  const [{ subject, ...progress }, setState] = useState<State>({
    subject: question.about ? NOTHING_YET : undefined,
    isLoading: true,
    hasFailed: false,
  });
  const run = useSendQuery(document, question);
  const prepareAndRun = useCallback(
    async (options: { variables: Variables }) => {
      await prepare?.();
      return run(options);
    },
    [prepare, run],
  );
  const send = useNewestRequest(prepareAndRun, question.about);
  const value = useSyncExternalStore(answers.subscribe, () => answers.get(subject));

  const ask = useCallback(
    async (variables: Variables): Promise<Answer<Data, Variables> | undefined> => {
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
      const { data, error, isStored, incomplete } = outcome;
      const rest = incomplete && question.readIncomplete?.(incomplete, answers.get(subject));
      const isNew = rest !== undefined || (Boolean(data) && !error && !isStored);
      const canStandIn = isStored && takesStored && answers.get(subject) === undefined;
      if (rest !== undefined) keep(subject, rest);
      else if (data && (isNew || canStandIn)) keep(subject, read(data));
      setState({ ...failed, hasFailed: !isNew });
      return outcome;
    },
    [send, question, answers],
  );
  return { value, ...progress, ask };
}

const NOTHING_YET = Symbol('nothing asked yet');
