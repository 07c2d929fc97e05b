import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { InvoicedPurchase } from '@/routes/invoice';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { onSessionReset } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { MUTATION_SAVE_INVOICE, MUTATION_SAVE_INVOICE_SERVICE } from '../documents';
import type { Invoice } from '../invoiceForm';

/** Sends the invoice of a purchase once, and tells the result. */
export function useInvoiceService({ saleData, onGoBack }: InvoicedPurchase) {
  const client = useApolloClient();
  const { isFocused, reset } = useNavigation();
  const { addError, addSuccess } = useStatus();
  const purchase = saleData?.authorizationId;

  return useExclusive(
    async (invoice: Invoice) => {
      const sale = {
        authorizationNumber: Number(purchase),
        saleDate: saleData?.purchaseDate ?? '',
      };
      const content = JSON.stringify({ invoice, sale });
      try {
        if (!accepted.has(content) && !(await isAccepted(client, invoice, sale))) {
          addError({ message: REFUSED, autoHideDuration: 3000 });
          return;
        }
      } catch {
        addError({ message: 'Ocorreu um erro ao enviar os dados da nota.' });
        return;
      }
      accepted.add(content);
      onGoBack?.();
      // Removes the earlier screens, so that every way back leads to the purchase.
      if (isFocused()) reset({ index: 0, routes: [{ name: 'invoice/confirmation' }] });
      else addSuccess({ message: 'Nota Fiscal enviada com sucesso!' });
    },
    { lock: `invoice-${purchase}` },
  );
}

/**
 * The invoices that were accepted in this session, each with its purchase. The form of such an invoice may
 * still be open, if it was opened again while the invoice was being sent.
 */
const accepted = new Set<string>();
onSessionReset(() => accepted.clear());

const REFUSED =
  'Não foi possível validar a Nota Fiscal informada. Favor validar se a NF corresponde a compra selecionada e tente enviar novamente.';

const ACCEPTED = 1;

type Sale = { authorizationNumber: number; saleDate: string };

async function isAccepted(client: ApolloClient, invoice: Invoice, sale: Sale) {
  const result = await save(client, invoice, sale);
  // An answer without a result counts as accepted.
  if (!result) return true;
  if (result.status === null) throw new Error('The result has no status');
  return result.status === ACCEPTED;
}

async function save(client: ApolloClient, invoice: Invoice, sale: Sale) {
  if (invoice.kind === 'key') {
    const variables = { ...invoice.data, ...sale };
    const { data } = await client.mutate({ mutation: MUTATION_SAVE_INVOICE, variables });
    return data?.TIP_saveInvoiceData;
  }
  const variables = { ...invoice.data, ...sale };
  const { data } = await client.mutate({ mutation: MUTATION_SAVE_INVOICE_SERVICE, variables });
  return data?.TIP_saveInvoiceServiceData;
}
