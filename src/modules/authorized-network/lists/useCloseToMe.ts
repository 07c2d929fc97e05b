import { useEffect, useRef, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { useRoute } from '@/services/navigation';
import { useEstablishments, useFavouriteChanges } from '../favourites/changes';

/** What the map has found, with the card's favourites as they are now. */
export function useCloseToMe() {
  const { params } = useRoute<'authorized-network/close-to-me'>();
  const { establishments: received = NONE, distanceInKm = '1' } = params ?? {};
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const find = useFindEstablishments();
  const [establishments, setEstablishments] = useEstablishments(received);
  const [isLoading, setIsLoading] = useState(true);

  // An answer that was on its way when a heart was pressed knows nothing of it.
  const isPressed = useRef(false);
  useFavouriteChanges(() => {
    isPressed.current = true;
  });

  useEffect(() => {
    find({ cardNumber, isBookmarked: true }).then((found) => {
      if (!found) return;
      setIsLoading(false);
      const favourites = found.establishments;
      if (!favourites || isPressed.current) return;
      const ids = new Set(favourites.map(({ id }) => id));
      setEstablishments(received.map((one) => ({ ...one, isBookmarked: ids.has(one.id) })));
    });
  }, [find, cardNumber, received, setEstablishments]);

  return { establishments, cardNumber, distanceInKm, isLoading };
}

const NONE = [] as const;
