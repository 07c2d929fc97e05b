const listeners = new Set<() => void>();

/** Told when this copy of the app is too old to go on. */
export const forceUpdateEvent = {
  raise: () => {
    for (const listener of listeners) listener();
  },
  listen: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
