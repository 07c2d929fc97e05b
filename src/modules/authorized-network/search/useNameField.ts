import { useEffect, useRef } from 'react';
import type { SearchProps, Typing } from '@/components/DebounceSearchInput';
import { whenFree } from '@/components/LayerHost';
import { useLatest } from '@/services/timing';

interface NameFieldHost {
  /** Searches on this screen. Also called with an empty name, when the user empties the field. */
  searchTerm: (name: string) => void;
  /** Opens the screen with the results for a name. Undefined on that screen itself. */
  openResults?: (name: string) => void;
}

/**
 * Searches for the typed name when typing pauses, or at once when the keyboard's search key is pressed. New
 * results would close a pharmacy's details, which the user may be reading. So the search waits while they,
 * or anything else, are open above the screen.
 */
export function useNameField({ searchTerm, openResults }: NameFieldHost): SearchProps {
  const typing = useRef<Typing>(null);
  const search = useLatest(searchTerm);
  const stopWaiting = useRef<() => void>(undefined);
  useEffect(() => () => stopWaiting.current?.(), []);
  return {
    typing,
    timeToWait: 4000,
    maxWait: 8000,
    onChange(name: string) {
      stopWaiting.current = whenFree(() => search.current(name));
    },
    onEnter(name: string) {
      typing.current?.cancel();
      if (openResults && name) openResults(name);
      else searchTerm(name);
    },
  };
}
