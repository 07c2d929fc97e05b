import { useEffect } from 'react';
import { useLatest } from '@/services/timing';

export type Signal<News> = {
  tell: (news: News) => void;
  /** Adds a listener. Gives a function that removes it. */
  subscribe: (listener: (news: News) => void) => () => void;
};

/** Creates a signal: `tell` calls all listeners. */
export function createSignal<News = void>(): Signal<News> {
  const listeners = new Set<(news: News) => void>();
  return {
    tell: (news) => {
      // A copy, because listeners may be added or removed while they are called.
      for (const listener of [...listeners]) listener(news);
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

/** Calls the listener for a signal while the component is mounted. */
export function useSignal<News>({ subscribe }: Signal<News>, listener: (news: News) => void): void {
  const latest = useLatest(listener);
  useEffect(() => subscribe((news) => latest.current(news)), [subscribe, latest]);
}
