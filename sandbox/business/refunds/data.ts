/*
 * Holds the refund state of a world and builds its starting content. Short stories describe the
 * first requests, told assigns them to people by CPF, and tell works each one out into a complete
 * request with totals and dates relative to today. The resulting lists and maps are shared: the
 * refund queries read them, and the changes to accounts, documents, addresses and card bindings
 * are written back into them.
 */
import { daysAgo, daysAhead } from '../../data/dates';
import { type World, worldData } from '../../world';
import { withFamily } from '../beneficiaries';
import { catalogue } from '../products/data';
import { type Pharmacy, pharmacies } from './places';

// These types match the schema of the business gateway.

interface Reason {
  id: string;
  description: string;
  alias: string;
  rule: string | null;
  reasonType: string;
}

export interface Item {
  id: string;
  product: { id: string };
  valid: boolean;
  quantity: number;
  unitValue: number;
  total: number;
  reasons: Reason[];
  /**
   * In the first requests this is the full total for a valid item and 0 for a refused one, even
   * while the request as a whole is still undecided.
   */
  refundValue: number | null;
}

export interface RefundRequest {
  id: string;
  status: 'AWAITING_VALIDATION' | 'VALIDATED' | 'SENT_TO_CREDIT' | 'CANCELED';
  validation: 'PENDING' | 'APPROVED' | 'PARTIALLY_APPROVED' | 'DISAPPROVED';
  source: string;
  beneficiary: { id: string; name: string; document: { code: string; type: string } };
  establishment: Omit<Pharmacy, 'id'> & { id: string | null };
  receiptNumber: string;
  totalValue: number;
  /**
   * Null until there is a decision, whereas a disapproved request has 0.
   */
  refundValue: number | null;
  purchaseTimestamp: string;
  requestTimestamp: string;
  analysisTimestamp: string | null;
  processingTimestamp: string | null;
  expectedPaymentTimestamp: string | null;
  /**
   * The first requests get two groups: one with the first item and a date of issue, and one with
   * the other items and no date. The second is empty when only one item was bought.
   */
  prescriptions: {
    id: string;
    issuedAt: string | null;
    prescriber: object | null;
    items: Item[];
  }[];
  requestMotive: Reason;
  requestMotiveCancel: Reason | null;
}

export interface PaymentAccount {
  id: string;
  name: string;
  bank: { code: string; name: string };
  agency: { code: string; digit: string | null };
  account: { code: string; digit: string | null; type: string };
  document: { code: string; type: string };
}

/**
 * The alias is the description in capitals, with each run of other characters than A to Z, digits
 * and underscore replaced by one underscore. Accented letters are replaced too, so "Estava sem o
 * cartão" becomes ESTAVA_SEM_O_CART_O.
 */
const reason = (id: string, description: string, reasonType: string): Reason => ({
  id,
  description,
  alias: description.toUpperCase().replace(/\W+/g, '_'),
  rule: null,
  reasonType,
});

/** The reasons from which people choose when they ask for a refund. */
export const requestReasons = [
  'Não havia farmácia credenciada perto de mim',
  'O sistema da farmácia estava fora do ar',
  'Estava sem o cartão',
  'A farmácia não tinha o produto com desconto',
  'Comprei pela internet ou por telefone, porque não podia sair de casa',
].map((description, at) => reason(String(11 + at), description, 'REQUEST'));

const refusals = {
  unreadable: reason('31', 'A receita está ilegível', 'REFUSAL'),
  old: reason('32', 'A receita foi emitida há mais de um ano', 'REFUSAL'),
  excluded: reason('33', 'O produto não faz parte do benefício', 'REFUSAL'),
};

const cancelled = reason('41', 'Pedido cancelado pelo titular', 'CANCEL');
const refused = reason('42', 'A receita enviada não vale para esta compra.', 'CANCEL');

type Refusal = keyof typeof refusals;
/**
 * The name must be written exactly as in the catalogue, in capitals. An item without refusals
 * after its price is accepted.
 */
type Line = [name: string, quantity: number, unitValue: number, ...refused: Refusal[]];

interface Story {
  days: number;
  validation: RefundRequest['validation'];
  status?: RefundRequest['status'];
  /** How many days after the request it was decided. Undefined means not yet. */
  analysed?: number;
  /**
   * Also counted from the day of the request, not from the analysis.
   */
  credited?: number;
  /**
   * The position in the list of pharmacies. The first one is taken when this is left out.
   */
  pharmacy?: number;
  lines: Line[];
  /** The position in the family: 0 for the holder. */
  member?: number;
}

/**
 * Nothing derives the validation from the refusals, so the two must be kept in agreement by hand:
 * a partially approved story needs at least one accepted and one refused item.
 */
const stories: Story[] = [
  { days: 2, validation: 'PENDING', lines: [['LOSAJARA', 2, 38.9]] },
  {
    days: 16,
    validation: 'APPROVED',
    status: 'VALIDATED',
    analysed: 4,
    pharmacy: 1,
    member: 1,
    lines: [
      ['AMOXIBRISA', 1, 42.1],
      ['DIPIRELA', 2, 8.75],
    ],
  },
  {
    days: 31,
    validation: 'PARTIALLY_APPROVED',
    status: 'SENT_TO_CREDIT',
    analysed: 3,
    credited: 9,
    pharmacy: 2,
    lines: [
      ['GLICOVETA', 3, 21.35],
      ['MINOXIVELA', 1, 119.9, 'excluded'],
    ],
  },
  {
    days: 47,
    validation: 'DISAPPROVED',
    status: 'VALIDATED',
    analysed: 6,
    pharmacy: 3,
    lines: [
      ['SEMAGLIMA', 1, 1049.99, 'unreadable', 'old'],
      ['LOSAJARA', 1, 38.9, 'old'],
    ],
  },
  { days: 74, validation: 'PENDING', status: 'CANCELED', lines: [['DIPIRELA', 1, 8.75]] },
];

/** The first requests by CPF. Some people have a request of each kind, one person has a single one. */
const told: Record<string, Story[]> = {
  '52998224725': stories,
  '41720586390': stories,
  '52831697409': stories.slice(0, 1),
};

/** The bank accounts that are known from the start. Ana's has no check digit. */
const accounts: Record<string, PaymentAccount> = {
  '201011': {
    id: '8801',
    name: 'Ana Beatriz Moreira',
    bank: { code: '341', name: 'Banco Itaberaba' },
    agency: { code: '0429', digit: '3' },
    account: { code: '118230', digit: null, type: 'CHECKING_ACCOUNT' },
    document: { code: '52998224725', type: 'CPF' },
  },
};

interface Refunds {
  requests: (RefundRequest & { owner: string })[];
  /** The registered files by id. */
  documents: Map<string, { url: string; type: 'RECEIPT' | 'PRESCRIPTION' }>;
  /** The addresses of the documents, by request. */
  urls: Map<string, { prescription: string[]; purchase: string[] }>;
  /** The bank accounts by the id of the profile. */
  accounts: Map<string, PaymentAccount>;
  /** The card to which each session is bound, and until when, by the id of the session's token. */
  bound: Map<string, { card: string; until: number }>;
}

export const refundsOf = worldData((world): Refunds => {
  const requests = world.people.flatMap((person, at) => {
    const family = person.profiles.flatMap(withFamily);
    return (told[person.cpf] ?? []).flatMap((story, number) => {
      // A family without a member at this position falls back to its first one, and a person
      // without any family entries gets no requests.
      const member = family[story.member ?? 0] ?? family[0];
      if (!member) return [];
      // Steps of 7 within a person and 100 between people keep the ids apart for up to 15 stories
      // each. The fifth story of the first person gets 48210 + 28 = 48238.
      const id = String(48_210 + at * 100 + number * 7);
      const beneficiary = {
        id: member.profile.id,
        name: member.person.name,
        document: { code: member.person.identity, type: 'CPF' },
      };
      // The owner is the person whose list this is, even when the medicine was for a dependent.
      // Access to requests is decided by this field.
      return [{ ...tell(id, beneficiary, story), owner: person.cpf }];
    });
  });
  // The known accounts are cloned, so that worlds do not share the account objects.
  return {
    requests,
    documents: new Map(),
    urls: new Map(requests.map(({ id }) => [id, pictures(world, id)])),
    accounts: new Map(Object.entries(structuredClone(accounts))),
    bound: new Map(),
  };
});

/** The addresses of the documents of the first requests, which the sandbox draws. */
const pictures = ({ origin }: World, id: string) => ({
  purchase: [`${origin}/refunds/${id}/cupom.png`],
  prescription: [`${origin}/refunds/${id}/receita-1.png`, `${origin}/refunds/${id}/receita-2.pdf`],
});

/**
 * Works out a story. The partially approved one buys 3 at 21.35 and 1 at 119.90, so totalValue is
 * 183.95, and with the second item refused refundValue is 64.05.
 */
function tell(
  id: string,
  beneficiary: RefundRequest['beneficiary'],
  { days, validation, status = 'AWAITING_VALIDATION', analysed, credited, pharmacy, lines }: Story,
): RefundRequest {
  const items = lines.map(([name, quantity, unitValue, ...refused], at): Item => {
    const total = cents(quantity * unitValue);
    return {
      id: `${id}${at}`,
      product: { id: catalogue.find(({ product }) => product.name === name)?.product.id ?? '' },
      valid: refused.length === 0,
      quantity,
      unitValue,
      total,
      reasons: refused.map((name) => refusals[name]),
      refundValue: refused.length === 0 ? total : 0,
    };
  });
  // A cancelled request whose validation is still pending counts as undecided too, so its
  // refundValue stays null.
  const isDecided = validation !== 'PENDING';
  const establishment = pharmacies[pharmacy ?? 0] ?? pharmacies[0];
  if (!establishment) throw new Error('There are no pharmacies');
  // The dates follow from days. With 16 days and analysed 4, the purchase was 17 days ago, the
  // request 16, the analysis 12, and payment is expected 4 days from now. A 0 in analysed or
  // credited would count as not yet, because these are tested for truth.
  return {
    id,
    status,
    validation,
    source: 'MOBILE_APP',
    beneficiary,
    establishment,
    receiptNumber: id.slice(1),
    totalValue: sum(items, ({ total }) => total),
    refundValue: isDecided ? sum(items, ({ refundValue }) => refundValue ?? 0) : null,
    purchaseTimestamp: daysAgo(days + 1, '00:00'),
    requestTimestamp: daysAgo(days, '19:40'),
    analysisTimestamp: analysed ? daysAgo(days - analysed, '10:05') : null,
    processingTimestamp: credited ? daysAgo(days - credited, '06:00') : null,
    expectedPaymentTimestamp: analysed ? daysAhead(20 - days) : null,
    prescriptions: [
      { id: `${id}9`, issuedAt: daysAgo(days + 6), prescriber: null, items: items.slice(0, 1) },
      { id: `${id}8`, issuedAt: null, prescriber: null, items: items.slice(1) },
    ],
    requestMotive: requestReasons[0] ?? cancelled,
    requestMotiveCancel:
      status === 'CANCELED' ? cancelled : validation === 'DISAPPROVED' ? refused : null,
  };
}

/**
 * Rounds to two decimals, which removes the tiny remainders of binary fractions after multiplying
 * or adding.
 */
export const cents = (value: number) => Math.round(value * 100) / 100;

const sum = (items: Item[], value: (item: Item) => number) =>
  cents(items.reduce((total, item) => total + value(item), 0));
