import { onSessionReset } from '@/services/session-reset';

/** What is known of a question in this session, for all screens that ask it. */
export type Answers<Value> = {
  get: (subject: unknown) => Value | undefined;
  subscribe: (listener: () => void) => () => void;
  /** Gives the function that keeps an answer; once the session has ended it keeps nothing. */
  openForWriting: () => (subject: unknown, value: Value) => void;
};

export function createAnswers<Value>(): Answers<Value> {
  const listeners = new Set<() => void>();
  const tell = () => {
    for (const listener of listeners) listener();
  };
  let known = new Map<unknown, Value>();
  onSessionReset(() => {
    known = new Map();
    tell();
  });

  return {
    get: (subject) => known.get(subject),
    subscribe: (listener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    openForWriting: () => {
      const ofThisSession = known;
      return (subject, value) => {
        ofThisSession.set(subject, value);
        tell();
      };
    },
  };
}
