import { formatDate } from '@/services/dates';
import { digitsOf } from '@/services/text';
import { useCurrentRefund } from '../useCurrentRefund';
import type { Purchase } from './TypedPurchase';

export const NO_PURCHASE: Purchase = { cnpj: '', couponDate: '', couponNumber: '' };

/**
 * The purchase data in the request. Screens opened from this one may have changed them. They are empty if
 * the given CNPJ is that of another pharmacy: its receipt has another date and number.
 */
export function useStoredPurchase(cnpj?: string | null): Purchase {
  const { info } = useCurrentRefund().currentRefund.invoiceData ?? {};
  if (!info?.cnpj || (cnpj && !isSameCnpj(cnpj, info.cnpj))) return NO_PURCHASE;
  return {
    cnpj: info.cnpj,
    couponDate: formatDate(info.purchaseDate) ?? '',
    couponNumber: String(info.couponNumber || ''),
  };
}

export const isSameCnpj = (one: string, other: string) => digitsOf(one) === digitsOf(other);
