import { useRef } from 'react';
import type { SearchProps, Typing } from '@/components/DebounceSearchInput';

interface NameFieldHost {
  /** Searches here, by a name or without one. */
  searchTerm: (name: string) => void;
  /** Shows what goes by the name on a screen of its own; absent there. */
  openResults?: (name: string) => void;
}

/** When a name that is being typed is searched: once typing has paused, or at the keyboard's key. */
export function useNameField({ searchTerm, openResults }: NameFieldHost): SearchProps {
  const typing = useRef<Typing>(null);
  return {
    typing,
    timeToWait: 4000,
    maxWait: 8000,
    onChange: searchTerm,
    onEnter(name: string) {
      typing.current?.cancel();
      if (openResults && name) openResults(name);
      else searchTerm(name);
    },
  };
}
