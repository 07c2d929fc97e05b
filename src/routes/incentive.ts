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
    /** The incentive's balance. It is selected when the user goes back to the benefits. */
    'incentive/info': { benefitType?: string | null } | undefined;
    /** `onGoBack` tells the purchase's screen that a prescription has been added. */
    'incentive/prescription': { onGoBack: () => void } | undefined;
    'incentive/showDocument': { uri: string };
    'incentive/HealthTransactionDetail': { item: AccountStatement };
  }
>;
