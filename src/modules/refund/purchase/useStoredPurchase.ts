import { formatDate } from '@/services/dates';
import { useCurrentRefund } from '../useCurrentRefund';
import type { Purchase } from './TypedPurchase';

/** The purchase data in the request. Screens opened from this one may have changed them. */
export function useStoredPurchase(): Purchase {
  const { info } = useCurrentRefund().currentRefund.invoiceData ?? {};
  return {
    cnpj: info?.cnpj ?? '',
    couponDate: formatDate(info?.purchaseDate) ?? '',
    couponNumber: String(info?.couponNumber || ''),
  };
}
