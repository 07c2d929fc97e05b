import { useCallback } from 'react';
import { useCurrentSale } from '@/services/app-state';
import { useFocusEffect, useRoute } from '@/services/navigation';

/**
 * Gives the screen's purchase and stores it for the screens that follow. If a home has opened the screen,
 * there is no purchase, and the stored one is removed.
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
