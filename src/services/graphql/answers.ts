import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';

/** What is known of a question in this session, for all screens that ask it. */
export type Answers<Value> = {
  get: (subject: unknown) => Value | undefined;
  subscribe: (listener: () => void) => () => void;
  /** Gives the function that keeps an answer; once the session has ended it keeps nothing. */
  openForWriting: () => (subject: unknown, value: Value) => void;
};

export function createAnswers<Value>(): Answers<Value> {
  const { tell, subscribe } = createSignal();
  let known = new Map<unknown, Value>();
  onSessionReset(() => {
    known = new Map();
    tell();
  });

  return {
    get: (subject) => known.get(subject),
    subscribe,
    openForWriting: () => {
      const ofThisSession = known;
      return (subject, value) => {
        ofThisSession.set(subject, value);
        tell();
      };
    },
  };
}
