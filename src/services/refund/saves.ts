import type {
  InvoiceData,
  PaymentAccount,
  RefundBeneficiary,
  RefundReason,
} from '@/records/refund';
import { withProducts } from './products';
import { changeRefund, replaceRefund } from './record';

// Each function says whether the data were saved. The status "DONE" means that a step is complete.

/** Begins a request for this person. */
export const startRefund = (
  beneficiary: RefundBeneficiary,
  paymentAccount?: PaymentAccount | null,
) => replaceRefund({ beneficiary, paymentAccount });

export const saveMotive = (motive: RefundReason & { readonly status: string }) =>
  changeRefund(() => ({ motive }));

export const savePaymentAccountInfo = (paymentAccount: PaymentAccount) =>
  changeRefund(() => ({ paymentAccount }));

/** Saves place and time of the purchase. Doesn't change its products. */
export const saveInvoiceData = ({ status, screen, info, establishment }: InvoiceData) =>
  changeRefund((refund) => {
    if (!refund || !establishment?.state || !establishment.city) {
      throw new Error('A purchase needs its pharmacy');
    }
    const { id, cnpj, name, neighborhood, phone, state, city } = establishment;
    const invoiceData = {
      status: status ?? 'EDIT',
      screen: screen ?? null,
      info: {
        purchaseDate: info?.purchaseDate || null,
        couponNumber: Number(info?.couponNumber),
        cnpj: info?.cnpj ?? null,
        totalRefundValue: null,
      },
      establishment: { id, cnpj, name, neighborhood, phone, validated: true, state, city },
      products: refund.invoiceData?.products ?? [],
    };
    return withProducts({ ...refund, invoiceData }, invoiceData.products);
  });
