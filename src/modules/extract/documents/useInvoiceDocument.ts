/*
 * Derives what the invoice section shows: whether it was sent, until when it can be, and the
 * button to do so. The purchase comes from the route's params, which don't change when an invoice
 * is sent, so a local flag covers that case. The invoice screen gets a callback that sets this
 * flag.
 */
import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import type { PurchaseDetailParams } from '@/routes/extract';
import { logEvent } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { deadlineOf, hasPassed } from '@/services/statement';
import type { DocumentStatusProps } from './DocumentStatus';

/** The state of the invoice, and a function to send it. Undefined if the company takes no invoices. */
export function useInvoiceDocument({
  detail: { purchase, store },
  isAllowedSendInvoice,
  sendInvoiceLimitDays,
}: Required<PurchaseDetailParams>):
  | Pick<DocumentStatusProps, 'isSent' | 'deadline' | 'action'>
  | undefined {
  const { navigate } = useNavigation();
  const [wasSentHere, setSentHere] = useState(false);

  const [send] = useExclusive(async () => {
    // A failed request counts as a refusal, so the error doesn't escape from the press.
    const [permission] = await permissions.request(['camera']).catch(() => ['denied']);
    if (permission !== 'granted') {
      await showAlert('Você precisa ativar as permissões de câmera');
    }
    logEvent('envio_documento', { tipo_documento: 'nota_fiscal', envio_tipo: 'manual' });
    navigate('invoice', {
      screen: 'invoice/index',
      params: { saleData: purchase, storeData: store, onGoBack: () => setSentHere(true) },
    });
  });

  // Stays below the hooks, because React needs the same hooks in the same order on each render.
  if (!isAllowedSendInvoice) return undefined;
  const isSent = purchase.danfeKeySended || wasSentHere;
  const deadline = deadlineOf(purchase.purchaseDate, sendInvoiceLimitDays);
  // Without an `action`, `DocumentStatus` shows no button. That is the case once the invoice is
  // sent or the deadline has passed.
  return {
    isSent,
    deadline: deadline?.format('DD/MM/YYYY'),
    action:
      isSent || hasPassed(deadline) ? undefined : { label: 'Enviar nota fiscal', onPress: send },
  };
}
