/*
 * Compares an invoice with the purchase that has its authorization number, and marks the purchase
 * if they match. Incentive requests depend on that mark. The two fields differ only in the check
 * of the 44-digit code, which isn't used further.
 */
import { type Context, type Fields, GatewayError } from '../../graphql';
import type { Domain } from '../domain';
import { findPurchase } from '../statement';

interface Invoice {
  storeIdentity: string;
  authorizationNumber: number;
  saleDate: string;
}

/** The fiscal invoices of pharmacy purchases. An invoice is accepted if the purchase's store made it. */
const fields: Fields = {
  TIP_saveInvoiceData(invoice: Invoice & { invoiceCode?: string | null }, context) {
    if (!/^\d{44}$/.test(invoice.invoiceCode ?? '')) {
      throw new GatewayError('invoiceCode must have 44 digits', { statusCode: 400 });
    }
    return save(invoice, context);
  },

  TIP_saveInvoiceServiceData: save,
};

export const invoices: Domain = { fields };

function save({ storeIdentity, authorizationNumber, saleDate }: Invoice, context: Context) {
  if (!/^\d*$/.test(storeIdentity)) {
    throw new GatewayError('storeIdentity must be digits', { statusCode: 400 });
  }
  const purchase = findPurchase(context, String(authorizationNumber));
  // The optional chaining makes an unknown purchase fail here as well. The date must be the same
  // text as the purchase's timestamp. A mismatch is an ordinary answer with status 2, not an
  // error.
  if (purchase?.timestamp !== saleDate || purchase?.store.cnpj !== storeIdentity) {
    return { status: 2, statusCode: 'REFUSED', statusMessage: 'Nota fiscal não confere' };
  }
  purchase.danfeKeySended = true;
  return { status: 1, statusCode: 'OK', statusMessage: 'Nota fiscal recebida' };
}
