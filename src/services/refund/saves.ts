import type { InvoiceData, PaymentAccount, RefundReason } from '@/records/refund';
import { isPrescriptionTooOld } from './prescriptionAge';
import { withProducts } from './products';
import { changeRefund } from './record';

// Each function says whether the data were saved. The status "DONE" means that a step is complete.

export const saveMotive = (motive: RefundReason & { readonly status: string }) =>
  changeRefund(() => ({ motive }));

/** Saves the bank account that the person has given for this request. */
export const savePaymentAccountInfo = (paymentAccount: PaymentAccount) =>
  changeRefund(() => ({ paymentAccount: { ...paymentAccount, status: 'DONE' } }));

/**
 * Saves place and time of the purchase. Doesn't change its products. A prescription that was written more
 * than `oldest` days before the purchase is open again.
 */
export const saveInvoiceData = (
  { status, screen, info, establishment }: InvoiceData,
  oldest = Number.POSITIVE_INFINITY,
) =>
  changeRefund((refund) => {
    if (!refund || !establishment?.state || !establishment.city) {
      throw new Error('A purchase needs its pharmacy');
    }
    const { id, cnpj, name, neighborhood, phone, state, city } = establishment;
    const purchaseDate = info?.purchaseDate || null;
    const products = refund.invoiceData?.products ?? [];
    const invoiceData = {
      status: status ?? 'EDIT',
      screen: screen ?? null,
      info: {
        purchaseDate,
        couponNumber: Number(info?.couponNumber),
        cnpj: info?.cnpj ?? null,
        totalRefundValue: null,
      },
      establishment: { id, cnpj, name, neighborhood, phone, validated: true, state, city },
      products,
    };
    const prescriptionsPhoto = refund.prescriptionsPhoto && {
      ...refund.prescriptionsPhoto,
      prescriptions: refund.prescriptionsPhoto.prescriptions.map((prescription) =>
        isPrescriptionTooOld(prescription.prescriber?.prescriptionDate, purchaseDate, oldest)
          ? { ...prescription, status: 'EDIT' }
          : prescription,
      ),
    };
    return withProducts({ ...refund, invoiceData, prescriptionsPhoto }, products);
  });
