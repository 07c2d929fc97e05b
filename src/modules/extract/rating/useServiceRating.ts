import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import type { PurchaseDetail } from '@/records/purchase';
import { MUTATION_RATING_PURCHASES } from '@/services/statement';
import { useStatus } from '@/services/status';
import type { RatingOption } from './ratingOptions';

/** The rating of a purchase. A new rating shows at once, and disappears if it can't be sent. */
export function useServiceRating({ purchase, store, rate: given }: PurchaseDetail) {
  const client = useApolloClient();
  const { addError, removeErrors } = useStatus();
  const [recorded, setRecorded] = useState(given.level);
  const accepted = useRef(given.level);

  const rate = async (level: RatingOption['level']) => {
    removeErrors();
    setRecorded(level);
    try {
      await client.mutate({
        mutation: MUTATION_RATING_PURCHASES,
        variables: {
          purchase: {
            authorization: purchase.purchaseCode,
            sequence: purchase.sequence,
            timestamp: purchase.purchaseDate,
            store: String(store.id),
          },
          rating: { level, source: 'MobileApp' },
        },
      });
      accepted.current = level;
    } catch {
      setRecorded((shown) => (shown === level ? accepted.current : shown));
      addError({ message: 'Não foi possível enviar sua nota. Tente novamente.', isVorna: true });
    }
  };

  return { recorded, rate };
}
