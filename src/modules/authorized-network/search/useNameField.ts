import { useRef } from 'react';
import type { SearchProps, Typing } from '@/components/DebounceSearchInput';

interface NameFieldHost {
  /** Searches on this screen. Also called with an empty name, when the user empties the field. */
  searchTerm: (name: string) => void;
  /** Opens the screen with the results for a name. Undefined on that screen itself. */
  openResults?: (name: string) => void;
}

/** Searches for the typed name when typing pauses, or at once when the keyboard's search key is pressed. */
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
