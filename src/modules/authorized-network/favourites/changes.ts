import { type SetStateAction, useState } from 'react';
import type { Establishment } from '@/records/establishment';
import { createSignal, useSignal } from '@/services/signal';

type Change = { id: string; isBookmarked: boolean };

const changed = createSignal<Change>();

/** Tells all open lists and maps, also those below the current screen, that a favourite has changed. */
export const tellFavourite = changed.tell;

export const useFavouriteChanges = (onChange: (change: Change) => void) =>
  useSignal(changed, onChange);

type Establishments = readonly Establishment[];

/** Holds a screen's establishments. Their hearts follow changes that were made on other screens, too. */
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
