import type { MemberExtract, PurchaseDetail } from '@/records/purchase';
import type { CardStatement, CycleEdge } from '@/records/statement';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import { combinePurchases, extractPurchasesByCycle } from '@/services/statement';
import type {
  MUTATION_SEND_INCENTIVE_PHARMACY_DATA,
  QUERY_INCENTIVE_PHARMACY_ALREADY_SENT,
} from '../documents';

type Sent = NonNullable<
  ResultOf<
    typeof QUERY_INCENTIVE_PHARMACY_ALREADY_SENT
  >['VornaWallet_pharmacyBenefitIncentivesAlreadySent']
>;

/** The earlier requests. There can be several for the same purchase. */
export type SentIncentives = Readonly<Sent>;

type Known = {
  statement: CardStatement;
  /** The card's last cycles, the newest first. If there are none, the statement's cycles are used. */
  cycles: readonly CycleEdge[] | null;
  sent: SentIncentives;
  prescriptionSendingDeadlineInDays: number;
};

/** Gives each family member's purchases of the last three cycles for which the incentive can be requested. */
export function purchasesToAskFor({
  statement,
  cycles,
  sent,
  prescriptionSendingDeadlineInDays,
}: Known): MemberExtract[] {
  const recent = cycles?.length ? cycles : (statement.cycles?.edges ?? []);
  const members = combinePurchases(extractPurchasesByCycle(statement, null, recent), {
    prescriptionSendingDeadlineInDays,
  });
  return filterOnlyPurchasesNotSent(members, sent);
}

const filterOnlyPurchasesNotSent = (members: readonly MemberExtract[], sent: SentIncentives) =>
  members.map((member) => ({
    ...member,
    data: member.data.filter(
      ({ detail }) => detail && !purchaseAlreadySent(detail.purchase.purchaseCode, sent),
    ),
  }));

/** Whether the incentive was already requested. A refused or failed request can be sent again. */
export const purchaseAlreadySent = (purchaseCode: string | null, sent: SentIncentives): boolean =>
  sent.some(
    (one) =>
      one?.purchaseCode === purchaseCode &&
      !['rejected', 'error'].includes(one?.incentiveStatus ?? ''),
  );

const DAY = 24 * 60 * 60 * 1000;

/** Counts only full days, so that a purchase is shown until 61 full days have passed. */
export const isLessThanSixtyDays = (date: string | null | undefined, now = Date.now()): boolean =>
  Math.trunc((now - Date.parse(date ?? '')) / DAY) <= 60;

/** Whether the prescription and the invoice were sent. Without both the incentive can't be requested. */
export const isDocumented = ({ purchase }: PurchaseDetail): boolean =>
  purchase.prescriptionSent && purchase.danfeKeySended === true;

type Request = VariablesOf<typeof MUTATION_SEND_INCENTIVE_PHARMACY_DATA>['incentives'][number];

/** Gives the request for a purchase. `dependent` is its person's name, and null for the signed-in person. */
export const requestOf = (
  { items, store, payment, purchase, rate }: PurchaseDetail,
  dependent: string | null,
  prescriptionUrls: string[],
): Request => ({
  items: items.map((item) => ({ ...item })),
  store: { ...store, id: String(store.id) },
  payment: { ...payment },
  purchase: { ...purchase },
  rate: { ...rate },
  prescriptionUrls,
  receiptCode: '0',
  dependent: dependent === null ? null : { name: dependent, document: null },
});
