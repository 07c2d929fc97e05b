import type { RefundProduct } from '@/records/refund';
import { changeRefund, type RefundChanges, type RefundRecord, toCents } from './record';

type NewProduct = Omit<RefundProduct, 'prescriptionUUID' | 'totalValue'> & {
  readonly quantity: number;
  readonly unitValue: number;
};

/**
 * Adds a product to the purchase of the current refund. Says whether it was saved. Another package of a
 * product gets the prescription of the first one. Otherwise the step of the prescriptions is open again,
 * because one of them may cover the product.
 */
export const addRefundProduct = ({ quantity, unitValue, ...product }: NewProduct) =>
  changeRefund((refund) => {
    const products = productsOf(refund);
    const { prescriptionUUID = [] } = products.find(({ id }) => id === product.id) ?? {};
    const totalValue = unitValue * quantity;
    const added = { ...product, prescriptionUUID, quantity, unitValue, totalValue };
    const { prescriptionsPhoto } = refund ?? {};
    const status = prescriptionUUID.length > 0 ? prescriptionsPhoto?.status : 'EDIT';
    return withProducts(
      { ...refund, prescriptionsPhoto: prescriptionsPhoto && { ...prescriptionsPhoto, status } },
      [...products, added],
    );
  });

/** Removes the product at this position of the shown list, which may have the same product twice. */
export const removeRefundProduct = (product: RefundProduct, place: number) =>
  changeRefund((refund) => {
    const products = productsOf(refund);
    const isSame = ({ id }: RefundProduct) => id === product.id;
    const shown = products[place];
    const removed = shown && isSame(shown) ? shown : products.find(isSame);
    return withProducts(
      { ...refund },
      products.filter((one) => one !== removed),
    );
  });

/**
 * Puts the products into the refund and updates its total and its prescriptions. A prescription without
 * products is open again, and so is its step.
 */
export function withProducts(
  { invoiceData, prescriptionsPhoto }: RefundChanges,
  products: readonly RefundProduct[],
): RefundChanges {
  if (!invoiceData) throw new Error('The purchase is not known yet');
  const total = products.reduce((sum, { totalValue }) => sum + (totalValue ?? 0), 0);
  const rounded = products.map((product) => ({
    ...product,
    unitValue: toCents(product.unitValue ?? 0),
    totalValue: toCents(product.totalValue ?? 0),
  }));
  const prescriptions = prescriptionsPhoto?.prescriptions?.map((prescription) => {
    const covered = rounded.filter((product) => isCoveredBy(product, prescription.uuid));
    const status = covered.length > 0 ? prescription.status : 'EDIT';
    return { ...prescription, status, products: covered };
  });
  const isOpen = prescriptions?.some(({ status }) => status !== 'DONE');
  return {
    invoiceData: {
      ...invoiceData,
      info: { ...invoiceData.info, totalRefundValue: toCents(total) },
      products: rounded,
    },
    prescriptionsPhoto: prescriptionsPhoto && {
      ...prescriptionsPhoto,
      status: isOpen ? 'EDIT' : prescriptionsPhoto.status,
      prescriptions,
    },
  };
}

export const isCoveredBy = ({ prescriptionUUID }: RefundProduct, uuid?: string | null) =>
  Boolean(uuid && prescriptionUUID.includes(uuid));

export const productsOf = (refund: RefundRecord | undefined) => refund?.invoiceData?.products ?? [];
