/*
 * Turns a loaded statement into lists of purchases with totals, one for each family member.
 * `extractPurchasesByCycle` comes first and gives the owner and each dependent a flat `purchases`
 * list; `combinePurchases` then formats those lists for display. Neither changes the statement it
 * receives: they build new records.
 */
import type { MemberExtract, PurchaseEntry } from '@/records/purchase';
import type {
  CardStatement,
  CycleEdge,
  PurchaseList,
  StatementMember,
  StatementPurchase,
} from '@/records/statement';
import { allFirstLettersUpperCase, shortName } from '@/services/text';
import { findCycle } from './cycles';
import { formatUserExtractItem, type PurchaseOptions, sharesOf } from './purchaseDetail';

type WithPurchases = { readonly purchases: PurchaseList };
type MemberPurchases = StatementMember & WithPurchases;

/**
 * The owner's purchases lie on the statement itself, so the statement can be treated as the first
 * member. `dependents` is always a list here, even if the server sent none.
 */
type StatementOfCycles = CardStatement &
  WithPurchases & { readonly dependents: readonly MemberPurchases[] };

type Edges = NonNullable<StatementMember['cycles']>['edges'];

const CYCLES_AT_ONCE = 3;

/**
 * Reduces a statement to the purchases of one cycle. If a list of cycles is given, it keeps those of the
 * first three.
 */
export function extractPurchasesByCycle(
  statement: CardStatement,
  cycle: CycleEdge | null | undefined,
  cycles?: readonly (CycleEdge | null)[],
): StatementOfCycles {
  const choose = <Member extends StatementMember>(member: Member) => {
    const own = member.cycles?.edges;
    // A given `cycles` list wins over `cycle`. Even an empty one does, and then no purchases are
    // found.
    const edges = cycles ? filterMoreCycles(own, cycles) : filterPurchasesInCycle(own, cycle);
    return { ...member, purchases: { edges } };
  };
  // Null entries among the dependents are dropped, so later steps needn't check for them.
  const dependents = statement.dependents?.flatMap((member) => (member ? [choose(member)] : []));
  return { ...choose(statement), dependents: dependents ?? [] };
}

/**
 * No cycle, a cycle without an id or one that this member doesn't have gives an empty list, not a
 * failure.
 */
const filterPurchasesInCycle = (edges: Edges, cycle?: CycleEdge | null) =>
  findCycle(edges, cycle)?.purchases?.edges ?? [];

/**
 * The purchases follow the order of `cycles`, not that of the member's own edges. With five cycles
 * given, those at 0, 1 and 2 are used.
 */
const filterMoreCycles = (edges: Edges, cycles: readonly (CycleEdge | null)[]) =>
  cycles.slice(0, CYCLES_AT_ONCE).flatMap((cycle) => filterPurchasesInCycle(edges, cycle));

/** The purchases of each family member: the card's owner first, then the dependents. */
export const combinePurchases = (
  statement: StatementOfCycles,
  options?: PurchaseOptions,
): MemberExtract[] =>
  [statement, ...statement.dependents].map((member) => formatUserExtract(member, options));

function formatUserExtract(
  { name, cardNumber, purchases }: MemberPurchases,
  options: PurchaseOptions = {},
): MemberExtract {
  // Rows and totals both come from this list, so a purchase without a payment is missing from both
  // and the total fits the rows shown.
  const paid = purchases.edges?.flatMap((edge) => (edge?.node?.payment ? [edge.node] : [])) ?? [];
  return {
    name: allFirstLettersUpperCase(shortName(name)),
    cardNumber,
    data: paid.map((purchase) =>
      entryOf({ ...purchase, cardNumber: purchase.cardNumber || cardNumber }, options),
    ),
    total: totalOf(paid),
  };
}

const entryOf = (purchase: StatementPurchase, options: PurchaseOptions): PurchaseEntry => ({
  purchaseDate: purchase.timestamp,
  cardNumber: purchase.cardNumber,
  drugstore: purchase.store?.companyName,
  prescriptionsDateLimit: purchase.timestamp,
  prescriptionSendingDeadlineInDays: options.prescriptionSendingDeadlineInDays ?? 0,
  prescriptionSent: purchase.prescriptionSent,
  price: purchase.payment?.total,
  detail: formatUserExtractItem(purchase, options),
});

/**
 * Missing amounts count as 0: purchases with a cash share of 20, null and 5 give 25. `total` adds
 * up the purchases' own totals and isn't worked out from the shares.
 */
const totalOf = (purchases: readonly StatementPurchase[]): MemberExtract['total'] => {
  const shares = purchases.map(({ payment }) => sharesOf(payment));
  const sum = (amounts: readonly (number | null | undefined)[]) =>
    amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);
  return {
    total: sum(shares.map(({ total }) => total)),
    paidInSheet: sum(shares.map(({ paidInSheet }) => paidInSheet)),
    cash: sum(shares.map(({ cash }) => cash)),
    paidCompany: sum(shares.map(({ paidCompany }) => paidCompany)),
    massifiedDiscount: sum(purchases.map(({ massified }) => massified?.discount)),
    massifiedPMC: sum(purchases.map(({ massified }) => massified?.pmc)),
    massifiedProductValue: sum(purchases.map(({ massified }) => massified?.productValue)),
  };
};
