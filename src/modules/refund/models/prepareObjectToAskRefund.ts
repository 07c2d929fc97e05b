/*
 * Turns the stored refund and the ids of its registered documents into the input of the request
 * mutation. Products travel inside prescriptions: covered ones with their own, the rest in one
 * last group. Stored values that may be missing become an empty text, 0 or undefined, depending on
 * the field. `toAccount` also serves the separate update of a bank account, so a change to it
 * affects both.
 */
import type { CurrentRefund, PaymentAccount, RefundProduct } from '@/records/refund';
import type { VariablesOf } from '@/services/graphql/schemas';
import type { MUTATION_REQUEST_REFUND } from '../documents';

type RequestInput = VariablesOf<typeof MUTATION_REQUEST_REFUND>['request'];
type Council = NonNullable<RequestInput['prescriptions'][number]['prescriber']>['council'];

/** A registered document with its id. `target` is "RECEIPT" or the `uuid` of a prescription. */
export type RegisteredDocument = { readonly target: string; readonly id: string };

/** Prepares the request for the gateway, from a refund whose steps are all done. */
export function prepareObjectToAskRefund(
  { beneficiary, motive, invoiceData, prescriptionsPhoto, source, paymentAccount }: CurrentRefund,
  documents: readonly RegisteredDocument[],
): RequestInput {
  const { info, establishment, products } = invoiceData;
  // Matches by `target`, so the order of the documents does not matter. Without a match the id is
  // undefined, which stays so for a prescription but becomes an empty text for the receipt.
  const documentOf = (target?: string | null) => documents.find((one) => one.target === target)?.id;
  // Covered products are taken from the prescriptions themselves, so this list picks only those
  // linked to none. If it is empty, the last group is left out.
  const unlinked = products.filter(({ prescriptionUUID }) => prescriptionUUID.length === 0);

  return {
    paymentAccount: paymentAccount ? toAccount(paymentAccount) : null,
    beneficiary: beneficiary.id ?? '',
    establishment: {
      id: establishment.id,
      name: establishment.name,
      neighborhood: establishment.neighborhood,
      phone: establishment.phone,
      validated: establishment.validated,
      document: establishment.cnpj,
      city: establishment.city?.id,
    },
    prescriptions: [
      ...prescriptionsPhoto.prescriptions.map(({ uuid, prescriber, products: covered = [] }) => ({
        date: prescriber?.prescriptionDate,
        products: covered.map(toProduct),
        hasPrescription: covered.length > 0,
        prescriber: {
          enrollment: prescriber?.enrollment,
          stateAbbrev: prescriber?.state?.abbrev,
          council: councils.find((council) => council === prescriber?.concil),
          name: prescriber?.name,
        },
        document: documentOf(uuid),
      })),
      ...(unlinked.length > 0
        ? [{ hasPrescription: false, products: unlinked.map(toProduct) }]
        : []),
    ],
    // If the number has only zeros, an empty text is left.
    receipt: {
      entry: String(Number(info.couponNumber)),
      document: documentOf('RECEIPT') ?? '',
    },
    requestTimestamp: new Date().toISOString(),
    purchaseDate: info.purchaseDate ?? '',
    source,
    reason: motive.id ?? '',
  };
}

/**
 * Looking the stored text up here narrows it to the type the gateway takes; an unlisted council
 * becomes undefined.
 */
const councils: readonly NonNullable<Council>[] = ['CRM', 'CRO', 'CRN'];

/**
 * Names the sent fields one by one, so `prescriptionUUID` stays behind. Filtering before the join
 * avoids a stray space: "P1" and "c/30" give "P1 c/30", "P1" alone stays "P1".
 */
const toProduct = ({ id, name, description, ...product }: RefundProduct) => ({
  id: id ?? '',
  name: [name, description].filter(Boolean).join(' '),
  quantity: product.quantity ?? 0,
  unitValue: product.unitValue ?? 0,
  totalValue: product.totalValue ?? 0,
});

/** Prepares a bank account for the gateway. */
export const toAccount = (account: PaymentAccount) => ({
  document: { code: account.document, type: 'CPF' },
  name: account.name,
  bankCode: account.bank?.code,
  agency: { code: account.agency, digit: account.agencyDigit },
  account: { code: account.account, digit: account.accountDigit, type: 'CHECKING_ACCOUNT' },
});
