import type { PurchaseFacts, PurchaseStore } from '@/records/purchase';
import type { ParamsOf } from './params';

export const INVOICE_SCREEN = {
  INDEX: 'invoice/index',
  OVERVIEW: 'invoice/overview',
  CONFIRMATION: 'invoice/confirmation',
} as const;

/** The purchase that an invoice is sent for. */
export type InvoicedPurchase = {
  saleData?: PurchaseFacts;
  storeData?: PurchaseStore;
  /** Called once the invoice has been accepted. */
  onGoBack?: () => void;
};

export type InvoiceParams = ParamsOf<
  typeof INVOICE_SCREEN,
  {
    'invoice/index': InvoicedPurchase | undefined;
    /** With the access key, and the whole text that it was read from, if a QR code was read. */
    'invoice/overview':
      | (InvoicedPurchase & { invoiceData?: string; QRCodeData?: string })
      | undefined;
  }
>;
