/*
 * Shapes the gateway's answers about requests, products and reasons for display. The list and the
 * details share `statusOf`, so a validation reads the same in both. Details come in two passes:
 * `formatCompleteRefund` flattens the prescriptions into products without names, then
 * `formatRefundProducts` fills the names in from a catalogue answer. Gaps in the gateway's lists
 * are dropped on the way.
 */
import { cnpjFormat } from '@/services/brazil';
import { formatDate } from '@/services/dates';
import { withoutGaps } from '@/services/graphql';
import type { ResultOf } from '@/services/graphql/schemas';
import { allFirstLettersUpperCase } from '@/services/text';
import type {
  QUERY_GET_REASON,
  QUERY_GET_REFUND,
  QUERY_GET_REFUND_PRODUCTS,
  QUERY_GET_REFUNDS,
} from '../documents';
import type { RefundStatus } from '../refundStatus';

type Listed = ResultOf<typeof QUERY_GET_REFUNDS>['Refund_refundRequests'];
type Request = NonNullable<ResultOf<typeof QUERY_GET_REFUND>['Refund_refundRequest']>;
type Names = ResultOf<typeof QUERY_GET_REFUND_PRODUCTS>['Products_products'];
type Reasons = ResultOf<typeof QUERY_GET_REASON>['Refund_reasons'];

/** A request as the list shows it. Days are written "DD/MM/YYYY". */
export type RefundSummary = ReturnType<typeof summaryOf>;

/** Prepares the requests for the list, the newest first. */
export const formatRefunds = (requests: Listed): readonly RefundSummary[] =>
  withoutGaps(requests)
    .sort((one, other) => timeOf(other) - timeOf(one))
    .map(summaryOf);

/**
 * A missing or unreadable time counts as 0, that is 1970, and so sorts last. Without the `|| 0`
 * the comparison would yield NaN and the order could not be relied on.
 */
const timeOf = ({ requestTimestamp }: { requestTimestamp: string | null }) =>
  Date.parse(requestTimestamp ?? '') || 0;

/**
 * Both `status` and `isRejected` come from `validation`; the request's own `status` field is not
 * used for the list.
 */
const summaryOf = (request: NonNullable<NonNullable<Listed>[number]>) => ({
  processNumber: request.id ?? '',
  openAt: formatDate(request.requestTimestamp),
  validateAt: formatDate(request.analysisTimestamp),
  creditAt: formatDate(request.processingTimestamp),
  expectedPayment: formatDate(request.expectedPaymentTimestamp),
  establishmentName: request.establishment?.name,
  status: statusOf(request.validation),
  value: request.totalValue ?? 0,
  isRejected: request.validation === 'DISAPPROVED',
});

/**
 * The keys are values of `validation`. One that is not listed here gives undefined, so a new value
 * has no status until it is added.
 */
const statuses: Readonly<Record<string, RefundStatus>> = {
  PENDING: 'processing',
  APPROVED: 'done',
  PARTIALLY_APPROVED: 'partial_done',
  DISAPPROVED: 'deny',
};

/**
 * A null validation is looked up as an empty text, which is no key, and gives undefined.
 */
const statusOf = (validation: string | null) => statuses[validation ?? ''];

type RefundReason = { readonly id: string | null; readonly description: string | null };

/** Reads why items of a request are not refunded. */
export const formatRefund = (request: Request) => ({
  id: request.id,
  rejectReasons: itemsOf(request).flatMap(({ reasons }): RefundReason[] => withoutGaps(reasons)),
});

/**
 * Derived from the function, so a field added there appears here by itself.
 */
export type CompleteRefund = ReturnType<typeof formatCompleteRefund>;

/** Prepares a request for its details. The names of its products are added later. */
export const formatCompleteRefund = (request: Request) => {
  const { establishment } = request;
  return {
    ...formatRefund(request),
    openAt: formatDate(request.requestTimestamp),
    validateAt: formatDate(request.analysisTimestamp),
    creditAt: formatDate(request.processingTimestamp),
    purchaseAt: formatDate(request.purchaseTimestamp),
    expectedPaymentDate: formatDate(request.expectedPaymentTimestamp) ?? '',
    establishmentName: allFirstLettersUpperCase(establishment?.name ?? ''),
    establishmentNeighborhood: allFirstLettersUpperCase(establishment?.neighborhood ?? ''),
    establishmentCity: allFirstLettersUpperCase(establishment?.city?.name ?? ''),
    establishmentStateAbbrev: establishment?.city?.stateAbbrev,
    establishmentCnpj: cnpjFormat(establishment?.document?.code),
    status: statusOf(request.validation),
    totalValue: request.totalValue ?? 0,
    refundValue: request.refundValue ?? 0,
    receiptNumber: request.receiptNumber,
    products: itemsOf(request).map(
      ({ product, quantity, total, reasons }): CompleteRefundProduct => ({
        id: product?.id ?? null,
        quantity,
        value: total,
        reasons: withoutGaps(reasons),
      }),
    ),
    isCanceled: request.status === 'CANCELED',
    motive: request.requestMotive?.description,
    motiveCancel: request.requestMotiveCancel?.description,
  };
};

/**
 * A product of a request before and after the catalogue lookup: the optional fields are absent
 * until `formatRefundProducts` finds a match.
 */
export type CompleteRefundProduct = {
  readonly id: string | null;
  readonly quantity: number | null;
  /**
   * The total of the item, not its unit price.
   */
  readonly value: number | null;
  /**
   * The reasons of this item alone; `rejectReasons` of the request holds those of all items.
   */
  readonly reasons: readonly RefundReason[];
  readonly name?: string | null;
  readonly description?: string | null;
  readonly isGeneric?: boolean | null;
  readonly industryName?: string | null;
};

/** Adds names and descriptions from the catalogue to the products of a request. */
export const formatRefundProducts = (products: readonly CompleteRefundProduct[], names: Names) =>
  products.map((product): CompleteRefundProduct => {
    // Matches by id, so the catalogue may answer in another order or leave products out.
    const node = names?.edges?.find((edge) => edge?.node?.id === product.id)?.node;
    // An unmatched product is passed on as it is, which keeps the length and order of the list.
    if (!node) return product;
    const { name, description, isGeneric, industry } = node;
    return { ...product, name, description, isGeneric, industryName: industry?.name };
  });

/** The reasons that can be chosen for a request. */
export const formatReasons = (reasons: Reasons | undefined) =>
  withoutGaps(reasons).map(({ id, description }) => ({ id, label: description }));

/**
 * Puts the items of all prescriptions in one list, in their order. A prescription with null items
 * adds nothing. Products and reject reasons both start from here, so they cover the same items.
 */
const itemsOf = ({ prescriptions }: Request) =>
  withoutGaps(prescriptions).flatMap(({ items }) => withoutGaps(items));
