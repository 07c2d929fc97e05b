import { useRef } from 'react';

interface NameFieldHost {
  /** Searches here, by a name or without one. */
  searchTerm: (name: string) => void;
  /** Shows what goes by the name on a screen of its own; absent there. */
  openResults?: (name: string) => void;
}

/** When a name that is being typed is searched: once typing has paused, or at the keyboard's key. */
export function useNameField({ searchTerm, openResults }: NameFieldHost) {
  const submitted = useRef<string>(undefined);
  return {
    timeToWait: 4000,
    maxWait: 8000,
    onChange(name: string) {
      // The pause after the keyboard's key asks for nothing new.
      if (name !== submitted.current) searchTerm(name);
      submitted.current = undefined;
    },
    onEnter(name: string) {
      submitted.current = name;
      if (openResults && name) openResults(name);
      else searchTerm(name);
    },
  };
}
