import { useApolloClient } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import type { PurchaseDetail } from '@/records/purchase';
import { createAnswers } from '@/services/graphql';
import { MUTATION_RATING_PURCHASES } from '@/services/statement';
import { useAnotherTry, useStatus } from '@/services/status';
import type { RatingOption } from './ratingOptions';

/**
 * The rating of a purchase. A new rating shows at once, also if the purchase is left and opened again while
 * it is being sent. It disappears if it can't be sent.
 */
export function useServiceRating({ purchase, store, rate: given }: PurchaseDetail) {
  const client = useApolloClient();
  const { addError } = useStatus();
  const key = `${purchase.purchaseCode}-${purchase.sequence}`;
  const recorded = useSyncExternalStore(shown.subscribe, () => shown.get(key)) ?? given.level;

  const rate = useAnotherTry(async (level: RatingOption['level']) => {
    const show = shown.openForWriting();
    const accept = accepted.openForWriting();
    show(key, level);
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
      accept(key, level);
    } catch {
      if (shown.get(key) === level) show(key, accepted.get(key) ?? given.level);
      addError({ message: 'Não foi possível enviar sua nota. Tente novamente.', isVorna: true });
    }
  });

  return { recorded, rate };
}

/** The ratings of this session by purchase. The statement has them only after it was loaded again. */
const shown = createAnswers<string | null>();
const accepted = createAnswers<string>();
