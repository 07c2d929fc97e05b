import type { InvoiceInfo } from '@/records/refund';
import { formatDate } from '@/services/dates';
import { digitsOf } from '@/services/text';
import { useCurrentRefund } from '../useCurrentRefund';
import type { Purchase } from './TypedPurchase';

/**
 * Gives the purchase data in the request. Screens opened from this one may have changed them. They are empty
 * if the given CNPJ is that of another pharmacy: its receipt has another date and number.
 */
export function useStoredPurchase() {
  const { info } = useCurrentRefund().currentRefund.invoiceData ?? {};
  return (cnpj?: string) =>
    purchaseOf(cnpj && !isSameCnpj(cnpj, info?.cnpj ?? '') ? undefined : info);
}

/** The purchase data as the forms show them. */
export const purchaseOf = (info: InvoiceInfo | null | undefined): Purchase => ({
  cnpj: info?.cnpj ?? '',
  couponDate: formatDate(info?.purchaseDate) ?? '',
  couponNumber: String(info?.couponNumber || ''),
});

export const isSameCnpj = (one: string, other: string) => digitsOf(one) === digitsOf(other);
