import type { Person } from '../../data/people';
import type { Beneficiary, BeneficiaryProfile } from '../beneficiaries/data';
import { type ProductName, products, type Store, stores } from './catalogue';

// These types match the schema of the business gateway.

export interface Statement {
  id: string;
  /** Whether the company lets people see their balance. */
  showsBalance: boolean;
  limit: number;
  /** The cycles, the newest first. They are the same for the whole family. */
  cycles: Cycle[];
  specialCredits: SpecialCredit[];
  /** The members of the family, the card's owner first. */
  members: Member[];
}

export interface Member {
  name: string;
  cardNumber: string;
  /** Newest first. */
  purchases: Purchase[];
}

interface Cycle {
  id: string;
  starts: string;
  ends: string;
}

interface SpecialCredit {
  specialTitle: string;
  specialAmount: number;
  specialbalance: number;
}

interface PaymentInfo {
  total: number;
  payroll: number;
  cash: number;
  subsidized: number;
  card: number;
}

export interface Purchase {
  id: string;
  cycleId: string;
  cardNumber: string;
  authorization: { id: string };
  sequence: number;
  timestamp: string;
  store: Store;
  items: Item[];
  payment: PaymentInfo;
  massified: Massified;
  rating: { level: string; description: string; source: string } | null;
  danfeKeySended: boolean;
}

interface Item {
  quantity: number;
  isSpecialProgram: boolean;
  product: { name: string; description: string; industry: { name: string } };
  payment: PaymentInfo;
  massified: Massified;
}

interface Massified {
  pmc: number;
  discount: number;
  productValue: number;
}

/** A purchase that a person repeats: in which cycles, at which time, in which store, and what. */
interface Habit {
  /** The position in the family: 0 for the card's owner. */
  member: number;
  /** The purchase is made every so many cycles, beginning with `first` (0 is the current cycle). */
  every: number;
  first?: number;
  /** The time in the cycle: 0 is its start, 1 its end, or now for the current cycle. */
  at: number;
  store: keyof typeof stores;
  items: [ProductName, quantity: number][];
  paidAtTill?: boolean;
  /** Purchases in this cycle and older ones have their invoices. The default is 2. */
  invoicedFrom?: number;
  /** Whether the purchase is still being processed and has no items yet. */
  isNew?: boolean;
}

interface Life {
  limit: number;
  hidesBalance?: true;
  habits: Habit[];
  specialCredits?: SpecialCredit[];
  /** The positions of cycles that this card doesn't have. */
  gaps?: number[];
}

const family: Life = {
  limit: 600,
  habits: [
    { member: 0, every: 12, at: 0.97, store: 'park', items: [['sunscreen', 1]], isNew: true },
    { member: 0, every: 1, at: 0.62, store: 'center', items: [['losartan', 2]] },
    {
      member: 0,
      every: 3,
      at: 0.3,
      store: 'park',
      items: [
        ['vitaminD', 1],
        ['paracetamol', 1],
      ],
      paidAtTill: true,
    },
    {
      member: 1,
      every: 3,
      at: 0.8,
      store: 'night',
      items: [
        ['inhaler', 1],
        ['antiallergic', 1],
      ],
    },
    // It is too late for the documents of this purchase.
    {
      member: 2,
      every: 4,
      first: 2,
      at: 0.45,
      store: 'night',
      items: [
        ['amoxicillin', 2],
        ['paracetamol', 1],
      ],
      invoicedFrom: 3,
    },
    {
      member: 2,
      every: 5,
      first: 3,
      at: 0.2,
      store: 'park',
      items: [['sunscreen', 2]],
      paidAtTill: true,
    },
    // These two purchases have all their documents.
    {
      member: 0,
      every: 12,
      first: 1,
      at: 0.2,
      store: 'center',
      items: [['antiallergic', 1]],
      invoicedFrom: 1,
    },
    {
      member: 1,
      every: 12,
      first: 1,
      at: 0.3,
      store: 'night',
      items: [['inhaler', 1]],
      invoicedFrom: 1,
    },
  ],
};

const alone: Life = {
  limit: 350,
  habits: [
    { member: 0, every: 1, at: 0.5, store: 'center', items: [['antiallergic', 1]] },
    {
      member: 0,
      every: 2,
      at: 0.75,
      store: 'night',
      items: [['paracetamol', 2]],
      paidAtTill: true,
    },
  ],
};

/** The purchases of people by CPF. All others have none. */
const lives: Record<string, Life> = {
  // Ana
  '52998224725': family,
  // Carlos
  '11144477735': { ...alone, limit: 1_500_000 },
  // Fernanda
  '40050060007': alone,
  // Gustavo
  '70080090036': alone,
  // Marina
  '24681357928': {
    ...family,
    specialCredits: [
      {
        specialTitle: 'Adicional - lista: Programa Especial de Gestante - Pelmaroska',
        specialAmount: 400,
        specialbalance: 262.4,
      },
    ],
  },
  // Sílvia
  '94580730224': {
    limit: 800,
    habits: [
      { member: 0, every: 1, at: 0.4, store: 'park', items: [['insulin', 2]] },
      { member: 0, every: 1, at: 0.7, store: 'center', items: [['vitaminD', 1]], paidAtTill: true },
    ],
    gaps: [2, 3, 4, 7],
    specialCredits: [
      { specialTitle: 'Anual:', specialAmount: 2400, specialbalance: 1310.5 },
      {
        specialTitle: 'Adicional - lista: Programa Diabetes - Serra Azul',
        specialAmount: 500,
        specialbalance: 180.25,
      },
      {
        specialTitle: 'Adicional - lista: Subsídio Mensal: - Serra Azul',
        specialAmount: 90,
        specialbalance: 90,
      },
    ],
  },
  // Beatriz
  '41720586390': alone,
  // Rodrigo
  '52831697409': alone,
  // Rita
  '60382517407': { ...alone, hidesBalance: true },
  // Olívia
  '51729384609': {
    limit: 500,
    habits: [
      {
        member: 0,
        every: 1,
        at: 0.35,
        store: 'center',
        items: [
          ['losartan', 1],
          ['vitaminD', 1],
        ],
      },
      { member: 0, every: 3, at: 0.9, store: 'night', items: [['amoxicillin', 1]] },
      { member: 1, every: 2, at: 0.5, store: 'park', items: [['sunscreen', 1]] },
    ],
  },
};

/** Cycles begin on the 21st and end on the 20th. Midnight in Brasília is 3:00 in UTC. */
const closingDay = 20;
const dayChange = 3 * 60 * 60 * 1000;

/** The statements of a person by card, one for each profile with purchases. */
export function statementsOf({ cpf, profiles }: Person, now = new Date()): [string, Statement][] {
  const life = lives[cpf];
  if (!life) return [];
  return profiles.flatMap((profile) => {
    const card = profile.beneficiary.activeCard?.number;
    return card ? [[card, statement(life, profile, now)]] : [];
  });
}

function statement(life: Life, { beneficiary }: BeneficiaryProfile, now: Date): Statement {
  const cycles = cyclesOf(beneficiary.id, now);
  const kept = cycles.filter((_, position) => !life.gaps?.includes(position));
  const people: Beneficiary[] = [beneficiary, ...beneficiary.dependents];
  return {
    id: `statement-${beneficiary.id}`,
    limit: life.limit,
    showsBalance: !life.hidesBalance,
    specialCredits: (life.specialCredits ?? []).map((credit) => ({ ...credit })),
    cycles: kept,
    members: people.map(({ id, person, activeCard }, member) => {
      const cardNumber = activeCard?.number ?? '';
      const purchases = life.habits
        .filter((habit) => habit.member === member)
        .flatMap((habit, at) =>
          cycles.flatMap((cycle, position) =>
            kept.includes(cycle) && isDue(habit, position)
              ? [purchase(habit, cycle, position, cardNumber, `${id}${at}`, now)]
              : [],
          ),
        )
        .sort((a, b) => b.timestamp.localeCompare(a.timestamp));
      return { name: person.name, cardNumber, purchases };
    }),
  };
}

const isDue = ({ first = 0, every }: Habit, position: number): boolean =>
  position >= first && (position - first) % every === 0;

function cyclesOf(owner: string, now: Date): Cycle[] {
  const here = new Date(now.getTime() - dayChange);
  const month = here.getUTCMonth() + (here.getUTCDate() > closingDay ? 1 : 0);
  const startOf = (offset: number) =>
    Date.UTC(here.getUTCFullYear(), month - 1 - offset, closingDay + 1) + dayChange;
  return Array.from({ length: 12 }, (_, position) => ({
    id: `cycle-${owner}-${new Date(startOf(position)).toISOString().slice(0, 7)}`,
    starts: new Date(startOf(position)).toISOString(),
    ends: new Date(startOf(position - 1) - 1000).toISOString(),
  }));
}

function purchase(
  { at, store, items, paidAtTill = false, invoicedFrom = 2, isNew = false }: Habit,
  { id: cycleId, starts, ends }: Cycle,
  position: number,
  cardNumber: string,
  number: string,
  now: Date,
): Purchase {
  const from = Date.parse(starts);
  const until = Math.min(Date.parse(ends), now.getTime());
  const bought = items.map(([name, quantity]) => item(products[name], quantity, paidAtTill));
  const code = `${number}${String(position).padStart(2, '0')}`;
  return {
    id: `purchase-${code}`,
    cycleId,
    cardNumber,
    authorization: { id: code },
    sequence: 1,
    timestamp: openingTime(from, from + (until - from) * at, until),
    store: stores[store],
    items: isNew ? [] : bought,
    payment: sumOfPayments(bought.map(({ payment }) => payment)),
    massified: sumOfMassified(bought.map(({ massified }) => massified)),
    rating: position > 1 ? { level: 'Excellent', description: 'Boa', source: 'MobileApp' } : null,
    danfeKeySended: position >= invoicedFrom,
  };
}

const day = 24 * 60 * 60 * 1000;

/** Moves a time to the opening hours of that day, 9:00 to 19:00 in Brasília, or of the day before. */
function openingTime(from: number, moment: number, until: number): string {
  const midnight = Math.floor((moment - dayChange) / day) * day + dayChange;
  const time = midnight + (9 + ((moment / day) % 1) * 10) * 60 * 60 * 1000;
  return new Date(Math.max(Math.floor(time > until ? time - day : time), from)).toISOString();
}

function item(
  { listPrice, discount, share, ...product }: (typeof products)[ProductName],
  quantity: number,
  paidAtTill: boolean,
): Item {
  const price = (listPrice - discount) * quantity;
  const subsidized = Math.round((price * share) / 100);
  const own = price - subsidized;
  return {
    quantity,
    isSpecialProgram: false,
    product,
    payment: {
      total: price / 100,
      payroll: paidAtTill ? 0 : own / 100,
      cash: paidAtTill ? own / 100 : 0,
      subsidized: subsidized / 100,
      card: 0,
    },
    massified: {
      pmc: (listPrice * quantity) / 100,
      discount: (discount * quantity) / 100,
      productValue: price / 100,
    },
  };
}

export const sumOfPayments = (payments: PaymentInfo[]): PaymentInfo => ({
  total: sum(payments.map(({ total }) => total)),
  payroll: sum(payments.map(({ payroll }) => payroll)),
  cash: sum(payments.map(({ cash }) => cash)),
  subsidized: sum(payments.map(({ subsidized }) => subsidized)),
  card: sum(payments.map(({ card }) => card)),
});

const sumOfMassified = (values: Massified[]): Massified => ({
  pmc: sum(values.map(({ pmc }) => pmc)),
  discount: sum(values.map(({ discount }) => discount)),
  productValue: sum(values.map(({ productValue }) => productValue)),
});

/** Adds amounts and rounds the result to cents. */
const sum = (amounts: number[]): number =>
  Math.round(amounts.reduce((total, amount) => total + amount, 0) * 100) / 100;
