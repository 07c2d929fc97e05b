import { type SetStateAction, useEffect, useState } from 'react';
import type { Establishment } from '@/records/establishment';
import { useLatest } from '@/services/timing';

type Change = { id: string; isBookmarked: boolean };

const listeners = new Set<(change: Change) => void>();

/** Tells every list and map that is open, also below the current screen, what a heart has changed. */
export function tellFavourite(change: Change): void {
  for (const listen of listeners) listen(change);
}

export function useFavouriteChanges(onChange: (change: Change) => void): void {
  const latest = useLatest(onChange);
  useEffect(() => {
    const listen = (change: Change) => latest.current(change);
    listeners.add(listen);
    return () => {
      listeners.delete(listen);
    };
  }, [latest]);
}

type Establishments = readonly Establishment[];

/** Establishments on the screen, whose hearts show what was pressed last, wherever that was. */
export function useEstablishments(
  initial: Establishments,
): [Establishments, (next: SetStateAction<Establishments>) => void] {
  const [establishments, setEstablishments] = useState(initial);
  useFavouriteChanges(({ id, isBookmarked }) =>
    setEstablishments((list) =>
      list.map((one) => (one.id === id ? { ...one, isBookmarked } : one)),
    ),
  );
  return [establishments, setEstablishments];
}
