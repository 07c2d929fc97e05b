import { useEffect } from 'react';
import { useLatest } from '@/services/timing';

interface ListenerTarget<Event> {
  addEventListener?: (name: string, listener: (event: Event) => void) => void;
  removeEventListener?: (name: string, listener: (event: Event) => void) => void;
}

/**
 * No screen uses this yet. Keeps one listener attached to the target; it always calls the latest
 * handler.
 */
export function useEventListener<Event>(
  name: string,
  handler: (event: Event) => void,
  target: ListenerTarget<Event> = globalThis as ListenerTarget<Event>,
) {
  const latest = useLatest(handler);
  useEffect(() => {
    if (!target.addEventListener) return;
    const listener = (event: Event) => latest.current(event);
    target.addEventListener(name, listener);
    return () => target.removeEventListener?.(name, listener);
  }, [name, target, latest]);
}
