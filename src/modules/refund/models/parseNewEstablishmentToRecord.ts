/*
 * Merges the typed purchase form with the pharmacy found for it, if any, into the invoice data to
 * store. The merge uses `||`, so an empty typed text counts as not typed and gives way to the
 * found value.
 */
import type { ChosenState, InvoiceData } from '@/records/refund';
import { readDay } from '@/services/dates';
import type { ResultOf } from '@/services/graphql/schemas';
import type { QUERY_GET_ESTABLISHMENT } from '../documents';

export type FoundEstablishment = NonNullable<
  NonNullable<ResultOf<typeof QUERY_GET_ESTABLISHMENT>['Refund_establishmentsByDocument']>[number]
>;

/** The values of the forms about a purchase. If the pharmacy is known, they ask for less. */
export type PurchaseValues = {
  readonly cnpj: string;
  /** "DD/MM/YYYY". */
  readonly couponDate: string;
  /**
   * Stored as a number, or as an empty text if nothing was typed.
   */
  readonly couponNumber: string;
  readonly name?: string;
  readonly neighborhood?: string;
  /**
   * Its `name` fills the stored `abbrev`, and its `description` the stored `name`.
   */
  readonly uf?: ChosenState;
  readonly city?: { readonly id?: string | null; readonly name?: string | null };
};

/** Prepares the purchase for storing, without its products. Typed values override found ones. */
export function parseNewEstablishmentToRecord(
  { cnpj, couponDate, couponNumber, name, neighborhood, uf, city }: PurchaseValues,
  found?: FoundEstablishment,
): InvoiceData {
  // The empty object keeps the destructuring from throwing if there is no pharmacy or it has no
  // city.
  const { state } = found?.city ?? {};
  return {
    status: 'EDIT',
    screen: 'new-establishment',
    info: {
      purchaseDate: readDay(couponDate)?.toISOString() ?? '',
      couponNumber: couponNumber ? Number(couponNumber) : '',
      cnpj,
      totalRefundValue: 0,
    },
    establishment: {
      id: found?.id ?? null,
      cnpj,
      name: name?.trim() || found?.name,
      neighborhood: neighborhood?.trim() || found?.neighborhood,
      phone: '',
      state: {
        id: uf?.id || state?.id,
        name: uf?.description || state?.name,
        abbrev: uf?.name || state?.abbrev,
      },
      city: { id: city?.id || found?.city?.id || null, name: city?.name || found?.city?.name },
    },
  };
}
