import { type SetStateAction, useState } from 'react';
import type { Establishment } from '@/records/establishment';
import { createSignal, useSignal } from '@/services/signal';

type Change = { id: string; isBookmarked: boolean };

const changed = createSignal<Change>();

/** Tells every list and map that is open, also below the current screen, what a heart has changed. */
export const tellFavourite = changed.tell;

export const useFavouriteChanges = (onChange: (change: Change) => void) =>
  useSignal(changed, onChange);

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
