import { onSessionReset } from '@/services/session-reset';
import { createSignal } from '@/services/signal';

/** The locks that are taken now, each with the run that has taken it. */
const taken = new Map<unknown, object>();
const changed = createSignal();

export const onLocksChanged = changed.subscribe;

export const isLocked = (lock: unknown) => taken.has(lock);

/** Takes a lock. Gives a function that opens it, or undefined if the lock is already taken. */
export function takeLock(lock: unknown): (() => void) | undefined {
  if (taken.has(lock)) return undefined;
  const run = {};
  taken.set(lock, run);
  changed.tell();
  return () => {
    // After a sign-out, the lock may belong to the next person.
    if (taken.get(lock) !== run) return;
    taken.delete(lock);
    changed.tell();
  };
}

// A request of the last person must not lock a screen of the next one. Only locks with a name are shared
// by screens; the others belong to a component, which may be the one that signs out.
onSessionReset(() => {
  for (const lock of [...taken.keys()]) if (typeof lock === 'string') taken.delete(lock);
  changed.tell();
});
