import { useCallback, useEffect, useState } from 'react';
import type { Establishment } from '@/records/establishment';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { useFavouriteChanges } from './changes';

export const LOAD_FAILED = 'Não foi possível carregar suas farmácias favoritas';

/** Loads the favourites of the active card. An establishment that loses its heart leaves the list. */
export function useFavourites(look: 'old' | 'vorna') {
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const find = useFindEstablishments();
  const [establishments, setEstablishments] = useState<readonly Establishment[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const { addError } = useStatus();
  // If there is no list, the screens show this text in its place.
  const tellFailure = useLatest(() => {
    if (establishments.length > 0) addError({ message: LOAD_FAILED, isVorna: look === 'vorna' });
  });

  const load = useCallback(async () => {
    if (!cardNumber) return setIsLoading(false);
    setIsLoading(true);
    const found = await find({ cardNumber, isBookmarked: true });
    if (!found) return;
    setIsLoading(false);
    setHasFailed(!found.establishments);
    if (found.establishments) setEstablishments(found.establishments);
    else tellFailure.current();
  }, [find, cardNumber, tellFailure]);

  useEffect(() => void load(), [load]);

  useFavouriteChanges(({ id, isBookmarked }) => {
    if (!isBookmarked) setEstablishments((list) => list.filter((one) => one.id !== id));
    // The server has refused to remove this favourite, so it belongs into the list again.
    else if (!establishments.some((one) => one.id === id)) load();
  });

  return { establishments, cardNumber, isLoading, hasFailed, load };
}
