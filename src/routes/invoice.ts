import type { PurchaseFacts, PurchaseStore } from '@/records/purchase';
import type { ParamsOf } from './params';

export const INVOICE_SCREEN = {
  INDEX: 'invoice/index',
  OVERVIEW: 'invoice/overview',
  CONFIRMATION: 'invoice/confirmation',
} as const;

/** The purchase to which the invoice belongs. */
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
    /** `invoiceData` is the access key. `QRCodeData` is the whole text of the QR code, if one was read. */
    'invoice/overview':
      | (InvoicedPurchase & { invoiceData?: string; QRCodeData?: string })
      | undefined;
  }
>;
