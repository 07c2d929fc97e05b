import { useEffect, useRef, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { useRoute } from '@/services/navigation';
import { useEstablishments, useFavouriteChanges } from '../favourites/changes';

/** Gives the establishments that the map has found, and marks the card's present favourites among them. */
export function useCloseToMe() {
  const { params } = useRoute<'authorized-network/close-to-me'>();
  const { establishments: received = NONE, distanceInKm = '1' } = params ?? {};
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const find = useFindEstablishments();
  const [establishments, setEstablishments] = useEstablishments(received);
  const [isLoading, setIsLoading] = useState(true);

  // If a heart is pressed before the favourites arrive, they are out of date and are not used.
  const isPressed = useRef(false);
  useFavouriteChanges(() => {
    isPressed.current = true;
  });

  useEffect(() => {
    isPressed.current = false;
    setEstablishments(received);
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
