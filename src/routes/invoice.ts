import type { ParamsOf } from './params';

export const INVOICE_SCREEN = {
  INDEX: 'invoice/index',
  OVERVIEW: 'invoice/overview',
  CONFIRMATION: 'invoice/confirmation',
} as const;

export type InvoiceParams = ParamsOf<typeof INVOICE_SCREEN>;
