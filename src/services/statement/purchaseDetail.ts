/*
 * Maps a purchase from the server's names and nullable fields to the record that the detail
 * screens use. `formatUserExtractItem` builds the whole record, with `itemOf` for each product;
 * both take their amounts from `sharesOf` and `massifiedOf`. The member lists use `sharesOf` for
 * their totals too, so a change to it reaches both.
 */
import type { PaymentShares, PurchaseDetail, PurchasedItem } from '@/records/purchase';
import type { Massified, PaymentInfo, StatementItem, StatementPurchase } from '@/records/statement';
import { allFirstLettersUpperCase } from '@/services/text';

export type PurchaseOptions = { readonly prescriptionSendingDeadlineInDays?: number };

/** The details of a purchase. Null while it is being processed and has no items yet. */
export function formatUserExtractItem(
  purchase: StatementPurchase,
  { prescriptionSendingDeadlineInDays = 0 }: PurchaseOptions = {},
): PurchaseDetail | null {
  // Null entries are removed before the count, so a list with nothing but nulls also gives null.
  const items = purchase.items?.flatMap((item) => (item ? [itemOf(item)] : [])) ?? [];
  if (items.length === 0) return null;

  const { store, rating, authorization } = purchase;
  return {
    items,
    store: {
      id: store?.id ?? 0,
      nameEstablishment: titleCase(store?.companyName),
      addressEstablishment:
        `${titleCase(store?.location?.address)} ${titleCase(store?.location?.city)}`.trim(),
      addressNeighborhood: store?.location?.neighborhood,
      addressCity: store?.location?.city,
    },
    payment: { ...sharesOf(purchase.payment), ...massifiedOf(purchase.massified) },
    purchase: {
      cardNumber: purchase.cardNumber,
      sequence: purchase.sequence ?? 0,
      danfeKeySended: purchase.danfeKeySended,
      purchaseDate: purchase.timestamp,
      purchaseCode: authorization?.id ?? null,
      dateLimit: '',
      authorizationId: authorization?.id ?? undefined,
      prescriptionSent: purchase.prescriptionSent ?? false,
      prescriptionSendingDeadlineInDays,
    },
    rate: {
      level: rating?.level ?? null,
      description: rating?.description ?? '',
      source: rating?.source ?? '',
    },
  };
}

/**
 * Renames the shares: `payroll` becomes `paidInSheet` and `subsidized` becomes `paidCompany`. A
 * missing payment gives four zeros.
 */
export const sharesOf = (payment?: PaymentInfo | null): PaymentShares => ({
  total: payment?.total ?? 0,
  paidInSheet: payment?.payroll ?? 0,
  cash: payment?.cash ?? 0,
  paidCompany: payment?.subsidized ?? 0,
});

const itemOf = ({
  quantity,
  isSpecialProgram,
  product,
  payment,
  massified,
}: StatementItem): PurchasedItem => {
  // The item's total is its `price`. Taking it out here keeps a second field `total` from being
  // spread into the item.
  const { total: price, ...shares } = sharesOf(payment);
  return {
    quantity,
    isSpecialProgram,
    name: product?.name,
    price,
    industry: product?.industry?.name,
    description: product?.description,
    ...shares,
    ...massifiedOf(massified),
  };
};

/**
 * Unlike the shares, missing values stay undefined here; the code that adds them up or shows them
 * as rows puts 0 in their place.
 */
const massifiedOf = (massified?: Massified | null) => ({
  massifiedDiscount: massified?.discount,
  massifiedPMC: massified?.pmc,
  massifiedProductValue: massified?.productValue,
});

/**
 * The empty text keeps "undefined" out of the joined address. With no street and the city
 * "Recife", the join gives " Recife", which is trimmed to "Recife".
 */
const titleCase = (text?: string | null) => allFirstLettersUpperCase(text) ?? '';
