import { useEffect, useState } from 'react';
import { createSignal } from '@/services/signal';
import { holdTaps } from './taps';

/** Everything that is open above the screens now: sheets and dialogs. */
const open = new Set<object>();
const freed = createSignal();
/** Not by the phone's date, which may change meanwhile. */
let freeSince = -Infinity;

/** How long a closing dialog is still visible. Phones can't open the next one before that. */
const LEAVING = 500;

/** Registers a sheet or dialog while it is open above the screens. */
export function useInFront(isOpen: boolean): void {
  useEffect(() => (isOpen ? enter() : undefined), [isOpen]);
}

/**
 * For sheets and dialogs that open by themselves. Gives true when nothing else is open above the
 * screens, and stays true while `isWanted` is. If several wait, they open one after the other.
 */
export function useFreeFront(isWanted: boolean): boolean {
  const [isFree, setIsFree] = useState(false);
  useEffect(() => {
    if (!isWanted) return undefined;
    let leave: (() => void) | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      clearTimeout(timer);
      if (open.size > 0) return;
      const rest = freeSince + LEAVING - performance.now();
      if (rest > 0) {
        timer = setTimeout(look, rest);
        return;
      }
      stopWaiting();
      leave = enter();
      setIsFree(true);
    };
    const stopWaiting = freed.subscribe(look);
    look();
    return () => {
      clearTimeout(timer);
      stopWaiting();
      leave?.();
      setIsFree(false);
    };
  }, [isWanted]);
  return isWanted && isFree;
}

/** Calls `run` as soon as nothing is open above the screens. Gives a function that cancels this. */
export function whenFree(run: () => void): () => void {
  if (open.size === 0) {
    run();
    return () => undefined;
  }
  const cancel = freed.subscribe(() => {
    cancel();
    run();
  });
  return cancel;
}

function enter() {
  const entry = {};
  open.add(entry);
  holdTaps();
  return () => {
    open.delete(entry);
    holdTaps();
    if (open.size > 0) return;
    freeSince = performance.now();
    freed.tell();
  };
}
