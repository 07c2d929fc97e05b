import type { PurchaseDetail } from '@/records/purchase';
import type { ParamsOf } from './params';

export const EXTRACT_SCREEN = {
  DETAIL: 'extract/extract-detail',
} as const;

export type PurchaseDetailParams = {
  detail: PurchaseDetail;
  isAllowedSendInvoice: boolean;
  /** Days after the purchase; what is no number never runs out. */
  sendInvoiceLimitDays: number | string;
  isAllowedSendReceita: boolean;
  /** Opened from the incentive programme, for which the purchase's documents are gathered. */
  isFromSbe?: boolean;
};

export type ExtractParams = ParamsOf<
  typeof EXTRACT_SCREEN,
  { 'extract/extract-detail': PurchaseDetailParams | undefined }
>;
