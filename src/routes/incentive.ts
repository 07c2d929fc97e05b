import type { AccountStatement } from '@/records/wallet';
import type { ParamsOf } from './params';

export const INCENTIVE_SCREEN = {
  INCENTIVE_FAQ: 'incentive/faq',
  INCENTIVE_INFO: 'incentive/info',
  INCENTIVE_REQUEST: 'incentive/request',
  INCENTIVE_PURCHASE_DATA: 'incentive/purchaseData',
  INCENTIVE_PHARMACY_PURCHASE_DATA: 'incentive/purchasePharmacyData',
  INCENTIVE_TERMS: 'incentive/terms',
  INCENTIVE_PRESCRIPTION: 'incentive/prescription',
  INCENTIVE_SHOW_DOCUMENT: 'incentive/showDocument',
  INCENTIVE_DOCUMENTS_SENT_CONFIRM: 'incentive/documentsSentConfirm',
  INCENTIVE_TRANSACTION_DETAIL: 'incentive/HealthTransactionDetail',
} as const;

export type IncentiveParams = ParamsOf<
  typeof INCENTIVE_SCREEN,
  {
    /** The incentive's balance, which the way back selects. */
    'incentive/info': { benefitType?: string | null } | undefined;
    /** Tells the purchase, from which it was opened, that it has a prescription now. */
    'incentive/prescription': { onGoBack: () => void } | undefined;
    'incentive/showDocument': { uri: string };
    'incentive/HealthTransactionDetail': { item: AccountStatement };
  }
>;
