/*
 * Answers the GraphQL fields for card statements and purchase ratings, and gives other modules a
 * way to look up purchases. The statements of all people sit in one map by card number, built from
 * the world, and the same purchase objects are read and changed through it. A request first passes
 * familyCards, which limits it to the cards of the signed-in person and the family. answerOf then
 * shapes the statement, and cyclesOf and balanceIn supply functions that work out cycles and
 * balances when the query asks for them.
 */
import { type Context, type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import { type World, worldData } from '../../world';
import { withFamily } from '../beneficiaries';
import type { Domain } from '../domain';
import { bindPrescriptions, hasPrescription } from '../prescriptions';
import { archiveOf } from '../prescriptions/data';
import { type Member, type Purchase, type Statement, statementsOf, sumOfPayments } from './data';

/**
 * `after` is the id of the last cycle that the client already has, and `first` is the size of the
 * page.
 */
interface Pagination {
  first?: number | null;
  after?: string | null;
}

/**
 * The four values of `purchase` must all match the stored purchase, not just the authorization.
 */
interface Rating {
  purchase: { authorization?: string; sequence?: number; timestamp?: string; store?: string };
  rating: { level?: string; source?: string };
}

/**
 * The keys are the levels that a rating may have, and the values are the texts stored with it.
 */
const descriptions: Record<string, string> = { Bad: 'Ruim', Regular: 'Regular', Excellent: 'Boa' };

/** All statements by card. Each older purchase has the last prescription from before it. */
const statements = worldData((world) => {
  const made = new Map(world.people.flatMap((one) => statementsOf(one)));
  for (const { cycles, members } of made.values()) {
    for (const purchase of members.flatMap(({ purchases }) => purchases)) {
      // The first cycle is the current one. Its purchases get no prescription here, so they start
      // as not sent.
      if (purchase.cycleId === cycles[0]?.id) continue;
      // findLast gives the latest upload only while the archive is in upload order. The times are
      // compared as texts, so both must have the same format.
      const prescription = archiveOf(world).prescriptions.findLast(
        ({ cardNumber, uploadedAt }) =>
          cardNumber === purchase.cardNumber && uploadedAt < purchase.timestamp,
      );
      if (prescription) bindPrescriptions(world, transactionOf(purchase), [prescription.id]);
    }
  }
  return made;
});

/** A purchase in the form that the prescriptions use. */
export const transactionOf = ({ authorization, sequence, timestamp }: Purchase) => ({
  authorization: Number(authorization.id),
  sequence,
  timestamp,
});

/** Finds a purchase of the signed-in person or the family by its authorization. */
export function findPurchase(context: Context, authorization: string): Purchase | undefined {
  const cards = familyCards(context);
  // The search runs over the purchases of everybody, so the card check is what keeps out those of
  // other families.
  return purchasesOf(context.world).find(
    ({ authorization: { id }, cardNumber }) => id === authorization && cards.includes(cardNumber),
  );
}

/** The purchases of all people. Sent documents are noted in them. */
export const purchasesOf = (world: World): Purchase[] =>
  [...statements(world).values()].flatMap(({ members }) =>
    members.flatMap(({ purchases }) => purchases),
  );

const fields: Fields = {
  Statement_beneficiaryByCard({ cardNumber }: { cardNumber: string }, context) {
    // This comes before the lookup, so a card outside the family gets 403 whether or not it has a
    // statement. A family card without a statement gets null.
    if (!familyCards(context).includes(cardNumber)) {
      throw new GatewayError('Forbidden resource', { statusCode: 403 });
    }
    const statement = statements(context.world).get(cardNumber);
    return statement ? answerOf(statement, context.world) : null;
  },

  Statement_ratePurchase({ purchase: asked, rating }: Rating, context) {
    const purchase = findPurchase(context, asked.authorization ?? '');
    if (
      !purchase ||
      purchase.sequence !== asked.sequence ||
      purchase.timestamp !== asked.timestamp ||
      purchase.store.id !== asked.store
    ) {
      throw new GatewayError('Purchase not found', { statusCode: 404 });
    }
    const { level = '', source = '' } = rating;
    const description = descriptions[level];
    // A level that is not in `descriptions` has no description and is refused with 400.
    if (!description || source !== 'MobileApp') {
      throw new GatewayError('rating must have a known level and source', { statusCode: 400 });
    }
    // This writes to the shared purchase, so later statements show the rating too.
    purchase.rating = { level, description, source };
    return purchase.rating;
  },
};

export const statement: Domain = { fields };

/**
 * A family member without an active card adds nothing to the list.
 */
const familyCards = ({ world, claims }: Context): string[] =>
  signedIn(world, claims)
    .profiles.flatMap(withFamily)
    .flatMap(({ activeCard }) => activeCard?.number ?? []);

function answerOf(statement: Statement, world: World) {
  const { id, limit, showsBalance, cycles, specialCredits, members } = statement;
  // The order matters: the first member is the owner of the card and the rest are dependents.
  const [owner, ...dependents] = members;
  const [current] = cycles;
  if (!owner || !current) return null;
  // Takes the cycle first and the scope later, when the field is resolved. Only FAMILY adds up all
  // members; SELF, null or no scope counts the owner alone.
  const balanceIn =
    (cycleId: string) =>
    ({ scope }: { scope?: 'FAMILY' | 'SELF' | null }) =>
      spent(scope === 'FAMILY' ? members : [owner], cycleId);

  // The credit is shared, so its balance subtracts what all members spent in the current cycle. It
  // is rounded to cents, as 0.3 - 0.1 would otherwise give 0.19999999999999998, and it stops at 0
  // when more than the limit was spent.
  return {
    id,
    name: owner.name,
    cardNumber: owner.cardNumber,
    currentCycle: { balance: balanceIn(current.id) },
    features: { showLimit: true, showBalance: showsBalance, showRenewDate: true },
    credit: {
      period: 'MONTHLY',
      amount: limit,
      validity: localDay(current.ends),
      balance: Math.max(Math.round((limit - spent(members, current.id).total) * 100) / 100, 0),
      specialCredit: specialCredits,
    },
    cycles: cyclesOf(world, statement, owner, balanceIn),
    dependents: dependents.map((member) => ({
      name: member.name,
      cardNumber: member.cardNumber,
      cycles: cyclesOf(world, statement, member, (cycleId) => () => spent([member], cycleId)),
    })),
  };
}

/**
 * Serves the owner and the dependents alike. The caller passes `balanceIn`, because the owner's
 * balance takes a scope and a dependent's doesn't.
 */
const cyclesOf =
  <Balance>(
    world: World,
    { cycles }: Statement,
    { purchases }: Member,
    balanceIn: (cycleId: string) => Balance,
  ) =>
  ({ pagination }: { pagination?: Pagination | null }) => {
    const { first, after } = pagination ?? {};
    // The page starts after the cursor. With cycles a, b, c, `after` a and `first` 1, the index is
    // 0 + 1 = 1 and slice(1, 2) gives b. An unknown cursor gives -1 + 1 = 0, the beginning.
    const start = after ? cycles.findIndex(({ id }) => id === after) + 1 : 0;
    return {
      edges: cycles.slice(start, start + (first ?? cycles.length)).map((cycle) => ({
        cursor: cycle.id,
        node: {
          ...cycle,
          balance: balanceIn(cycle.id),
          purchases: {
            edges: purchases
              .filter(({ cycleId }) => cycleId === cycle.id)
              .map((purchase) => ({
                node: {
                  ...purchase,
                  prescriptionSent: hasPrescription(world, transactionOf(purchase)),
                },
              })),
          },
        },
      })),
    };
  };

/**
 * Payments from other cycles are dropped before the sum, so a member without purchases in the
 * cycle adds nothing.
 */
const spent = (members: Member[], cycle: string) =>
  sumOfPayments(
    members.flatMap(({ purchases }) =>
      purchases.flatMap(({ cycleId, payment }) => (cycleId === cycle ? [payment] : [])),
    ),
  );

/** The day in Brasília, which is three hours behind UTC. */
export const localDay = (moment: string): string =>
  new Date(Date.parse(moment) - 3 * 60 * 60 * 1000).toISOString().slice(0, 10);
