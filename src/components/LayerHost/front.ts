import { useEffect, useState } from 'react';

/** Whatever lies over the screens now: sheets, dialogs, questions. */
const open = new Set<object>();
const waiting = new Set<() => void>();
let freeSince = 0;

/** Phones show a dialog only once the one before it has left entirely. */
const LEAVING = 500;

/** Tells that something lies over the screens, as long as it is open. */
export function useInFront(isOpen: boolean): void {
  useEffect(() => (isOpen ? enter() : undefined), [isOpen]);
}

/**
 * For what opens by itself: true once nothing else lies over the screens, and then for as long as it is
 * wanted. Of several that wait, one comes after the other.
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
      const rest = freeSince + LEAVING - Date.now();
      if (rest > 0) {
        timer = setTimeout(look, rest);
        return;
      }
      waiting.delete(look);
      leave = enter();
      setIsFree(true);
    };
    waiting.add(look);
    look();
    return () => {
      clearTimeout(timer);
      waiting.delete(look);
      leave?.();
      setIsFree(false);
    };
  }, [isWanted]);
  return isWanted && isFree;
}

function enter() {
  const entry = {};
  open.add(entry);
  return () => {
    open.delete(entry);
    if (open.size > 0) return;
    freeSince = Date.now();
    for (const look of waiting) look();
  };
}
