import { formatDate } from '@/services/dates';
import { useCurrentRefund } from '../useCurrentRefund';
import type { Purchase } from './TypedPurchase';

/** What the request holds of the purchase already; the screens above this one may have added to it. */
export function useStoredPurchase(): Purchase {
  const { info } = useCurrentRefund().currentRefund.invoiceData ?? {};
  return {
    cnpj: info?.cnpj ?? '',
    couponDate: formatDate(info?.purchaseDate) ?? '',
    couponNumber: String(info?.couponNumber || ''),
  };
}
