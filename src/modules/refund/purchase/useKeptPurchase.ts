import { useState } from 'react';
import type { InvoiceData } from '@/records/refund';
import { useRoute } from '@/services/navigation';

/** The purchase with which the screen was last opened. Coming back to the screen brings no parameters. */
export function useKeptPurchase(): InvoiceData {
  const { params } = useRoute<'refund/confirm-cupom' | 'refund/confirm-purchase-information'>();
  const [kept, keep] = useState(params);
  if (params && params !== kept) keep(params);
  return params ?? kept ?? {};
}
