import type { InvoiceData, RefundPrescription } from '@/records/refund';
import type { ParamsOf } from './params';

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

/** As the gateway gives it. */
type Bank = {
  readonly code?: string | null;
  readonly codeWithName?: string | null;
  readonly name?: string | null;
};

export type RefundParams = ParamsOf<
  typeof REFUND_SCREEN,
  {
    /** The request's id. */
    'refund/refund-details': { processNumber: string };
    /** Addresses of documents, and the heading above them. */
    'refund/refund-details-receipt-list': { urls: readonly string[]; title?: string };
    'refund/refund-details-receipt-image': { uri: string; showPictureFromUrl: boolean };
    'refund/steps-refund':
      | {
          /** The bank data were given in this pass. */
          paymentAccountUpdated?: boolean;
        }
      | undefined;
    /** The receipt on this phone. */
    'refund/invoice-picture-confirm': { path: string };
    'refund/invoice-picture': { path: string };
    'refund/purchase-information':
      | {
          /** Starts in the typed form. */
          openManualy?: boolean;
        }
      | undefined;
    /** Without parameters the screen keeps what it has shown before. */
    'refund/confirm-purchase-information': InvoiceData | undefined;
    'refund/confirm-cupom': InvoiceData | undefined;
    'refund/prescription-information': { prescription: RefundPrescription };
    'refund/error-refund':
      | {
          /** The request was accepted; only its documents' addresses could not be registered. */
          refundPictureError?: string;
          refundId?: string;
        }
      | undefined;
    'refund/ufs': { ufID?: string | null };
    /** The state's abbreviation, and the city that is chosen. */
    'refund/cities': { ufName?: string | null; cityId?: string | null };
    'refund/banks': { onChangeBank: (bank: Bank) => void; bankCode?: string | null };
    'refund/new-establishment': {
      filled: { cnpj?: string; couponDate?: string; couponNumber?: string };
    };
  }
>;
