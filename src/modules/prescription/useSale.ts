import { useCallback } from 'react';
import { useCurrentSale } from '@/services/app-state';
import { useFocusEffect, useRoute } from '@/services/navigation';

/**
 * The purchase that the screen is for, which the next screens take over from it. A home opens it for
 * none, and the purchase that was looked at last is forgotten.
 */
export function useSale() {
  const { currentSale, saveCurrentSale } = useCurrentSale();
  const { params } = useRoute<'prescription/index'>();
  const own = params?.previousScreen === 'Home' ? null : params?.saleData;

  useFocusEffect(
    useCallback(() => {
      if (own !== undefined) saveCurrentSale(own);
    }, [own, saveCurrentSale]),
  );
  return own === undefined ? currentSale : own;
}
