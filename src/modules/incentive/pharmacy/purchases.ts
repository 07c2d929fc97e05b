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

/** What was asked for before; a purchase may stand there more than once. */
export type SentIncentives = Readonly<Sent>;

type Known = {
  statement: CardStatement;
  /** The card's last cycles, newest first. Without them the statement's own count. */
  cycles: readonly CycleEdge[] | null;
  sent: SentIncentives;
  prescriptionSendingDeadlineInDays: number;
};

/** What each member of the family has bought in the last three cycles and can ask an incentive for. */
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

/** What was refused, or has failed, can be asked for again. */
export const purchaseAlreadySent = (code: string | null, sent: SentIncentives): boolean =>
  sent.some(
    (one) =>
      one?.purchaseCode === code && !['rejected', 'error'].includes(one?.incentiveStatus ?? ''),
  );

const DAY = 24 * 60 * 60 * 1000;

/** Sixty whole days may have passed, and any part of the next one. */
export const isLessThanSixtyDays = (date: string | null | undefined, now = Date.now()): boolean =>
  Math.trunc((now - Date.parse(date ?? '')) / DAY) <= 60;

/** Both documents have to be there before an incentive can be asked for. */
export const isDocumented = ({ purchase }: PurchaseDetail): boolean =>
  purchase.prescriptionSent && purchase.danfeKeySended === true;

type Request = VariablesOf<typeof MUTATION_SEND_INCENTIVE_PHARMACY_DATA>['incentives'][number];

/** A purchase as the incentive takes it; `dependent` is the name of whose it is, null for the own card. */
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
