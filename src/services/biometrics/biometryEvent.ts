type Listener = () => void;

const listeners = { biometryUserRequest: new Set<Listener>() };

type Event = keyof typeof listeners;

/** Through it any part of the app asks for the sheet that offers biometric sign-in. */
export const biometryEvent = {
  /** Gives the function that ends it. */
  addListener: (event: Event, listener: Listener) => {
    listeners[event].add(listener);
    return () => {
      listeners[event].delete(listener);
    };
  },
  emit: (event: Event) => {
    for (const listener of listeners[event]) listener();
  },
};
