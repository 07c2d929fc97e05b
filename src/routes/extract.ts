import type { PurchaseDetail } from '@/records/purchase';
import type { ParamsOf } from './params';

export const EXTRACT_SCREEN = {
  DETAIL: 'extract/extract-detail',
} as const;

export type PurchaseDetailParams = {
  detail: PurchaseDetail;
  isAllowedSendInvoice: boolean;
  /** How many days after the purchase an invoice can be sent. Without a number there is no limit. */
  sendInvoiceLimitDays: number | string;
  isAllowedSendReceita: boolean;
  /** Whether the incentive programme opened the screen, to collect the purchase's documents. */
  isFromSbe?: boolean;
};

export type ExtractParams = ParamsOf<
  typeof EXTRACT_SCREEN,
  { 'extract/extract-detail': PurchaseDetailParams | undefined }
>;
