import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';

/** The answers to a question in this session, shared by all screens that ask it. */
export type Answers<Value> = {
  get: (subject: unknown) => Value | undefined;
  subscribe: (listener: () => void) => () => void;
  /** Gives a function that stores an answer. After the end of this session it does nothing. */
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
