import { useEffect } from 'react';
import { useLatest } from '@/services/timing';

export type Signal<News> = {
  tell: (news: News) => void;
  /** Gives the function that ends the subscription. */
  subscribe: (listener: (news: News) => void) => () => void;
};

/** Tells every part of the app that has subscribed to it what has happened. */
export function createSignal<News = void>(): Signal<News> {
  const listeners = new Set<(news: News) => void>();
  return {
    tell: (news) => {
      // A copy, as listeners may subscribe or leave while they are told.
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

/** Subscribes to a signal for as long as the component is shown. */
export function useSignal<News>({ subscribe }: Signal<News>, listener: (news: News) => void): void {
  const latest = useLatest(listener);
  useEffect(() => subscribe((news) => latest.current(news)), [subscribe, latest]);
}
