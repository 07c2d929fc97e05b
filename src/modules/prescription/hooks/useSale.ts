import { useEffect } from 'react';
import { useAppState } from '@/services/beneficiary';
import { useRoute } from '@/services/navigation';

/** The purchase that the screen is for. A home opens it for none: the last one is forgotten then. */
export function useSale() {
  const { currentSale, saveCurrentSale } = useAppState();
  const { params } = useRoute<'prescription/index'>();
  const isFromHome = params?.previousScreen === 'Home';
  useEffect(() => {
    if (isFromHome) saveCurrentSale(null);
  }, [isFromHome, saveCurrentSale]);
  return isFromHome ? null : currentSale;
}
