import { useState } from 'react';
import type { InvoiceData } from '@/records/refund';
import { useRoute } from '@/services/navigation';

/** The purchase that the screen was last opened with: who comes back to it brings none. */
export function useKeptPurchase(): InvoiceData {
  const { params } = useRoute<'refund/confirm-cupom' | 'refund/confirm-purchase-information'>();
  const [kept, keep] = useState(params);
  if (params && params !== kept) keep(params);
  return params ?? kept ?? {};
}
