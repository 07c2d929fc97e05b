import { useRef } from 'react';

interface NameFieldHost {
  /** Searches here, by a name or without one. */
  searchTerm: (name: string) => void;
  /** Shows what goes by the name on a screen of its own; absent there. */
  openResults?: (name: string) => void;
}

/** When a name that is being typed is searched: once typing has paused, or at the keyboard's key. */
export function useNameField({ searchTerm, openResults }: NameFieldHost) {
  const waiting = useRef<{ cancel: () => void }>(null);
  return {
    waiting,
    timeToWait: 4000,
    maxWait: 8000,
    onChange: searchTerm,
    onEnter(name: string) {
      waiting.current?.cancel();
      if (openResults && name) openResults(name);
      else searchTerm(name);
    },
  };
}
