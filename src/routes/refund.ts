import type { InvoiceData, RefundPrescription } from '@/records/refund';
import type { ParamsOf } from './params';

/** No screen uses this yet. The root route of the refunds. */
export const refundConfig = { frontEndUrl: 'refund' } as const;

export const REFUND_SCREEN = {
  MY_REFUNDS: 'refund/my-refunds',
  REFUND_DETAILS: 'refund/refund-details',
  RECEIPT_LIST: 'refund/refund-details-receipt-list',
  RECEIPT_IMAGE: 'refund/refund-details-receipt-image',
  INSTRUCTIONS: 'refund/instructions-refund',
  STEPS: 'refund/steps-refund',
  INVOICE_PICTURE_CONFIRM: 'refund/invoice-picture-confirm',
  INVOICE_PICTURE: 'refund/invoice-picture',
  REASONS: 'refund/steps-reasons',
  REASONS_NOT_FOUND: 'refund/steps-reasons-not-fund',
  PURCHASE_INFORMATION: 'refund/purchase-information',
  CONFIRM_PURCHASE: 'refund/confirm-purchase-information',
  CONFIRM_CUPOM: 'refund/confirm-cupom',
  PRODUCTS: 'refund/products',
  PRESCRIPTION_INFORMATION: 'refund/prescription-information',
  PRESCRIPTIONS: 'refund/prescriptions',
  CONFIRM_INVOICE: 'refund/confirm-invoice-information',
  ERROR: 'refund/error-refund',
  SUCCESS: 'refund/refund-success',
  BANK_DATA: 'refund/bank-data',
  UFS: 'refund/ufs',
  CITIES: 'refund/cities',
  BANKS: 'refund/banks',
  NEW_ESTABLISHMENT: 'refund/new-establishment',
} as const;

/** A bank in the form that the gateway uses. */
type Bank = {
  readonly code?: string | null;
  readonly codeWithName?: string | null;
  readonly name?: string | null;
};

type FilledPurchase = { cnpj?: string; couponDate?: string; couponNumber?: string };

export type RefundParams = ParamsOf<
  typeof REFUND_SCREEN,
  {
    /** `processNumber` is the id of the refund request. */
    'refund/refund-details': { processNumber: string };
    /** The addresses of the documents, and the title above them. */
    'refund/refund-details-receipt-list': { urls: readonly string[]; title?: string };
    'refund/refund-details-receipt-image': { uri: string; showPictureFromUrl: boolean };
    /** `path` is the place of the receipt's picture on the phone. */
    'refund/invoice-picture-confirm': { path: string };
    'refund/invoice-picture': { path: string };
    'refund/purchase-information':
      | {
          /** Whether the screen opens the form for typing, not the camera. */
          openManualy?: boolean;
          /** The purchase data that a later screen hands back. */
          filled?: FilledPurchase;
        }
      | undefined;
    /** Without parameters, the screen keeps the data that it already shows. */
    'refund/confirm-purchase-information': InvoiceData | undefined;
    'refund/confirm-cupom': InvoiceData | undefined;
    'refund/prescription-information': { prescription: RefundPrescription };
    'refund/error-refund':
      | {
          /** Set if the request was accepted, but the addresses of its documents could not be registered. */
          refundPictureError?: string;
          refundId?: string;
        }
      | undefined;
    'refund/ufs': { ufID?: string | null };
    /** `ufName` is the abbreviation of the state. `cityId` is the chosen city. */
    'refund/cities': { ufName?: string | null; cityId?: string | null };
    'refund/banks': { onChangeBank: (bank: Bank) => void; bankCode?: string | null };
    'refund/new-establishment': { filled: FilledPurchase };
  }
>;
