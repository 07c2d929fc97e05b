/*
 * Checks the pure functions that turn a card's statement into what the screens show: purchases by
 * member and cycle, limits, closed balances, document deadlines and row texts. One small family
 * statement feeds the tests of cycles and members, while the limits have a credit of their own.
 * The rows are built by running a purchase through `extractPurchasesByCycle` and
 * `combinePurchases` first, so a change in those steps shows up there too. Moments are passed in
 * as fixed times, which keeps the results independent of the day of the run.
 */
import type { CardStatement, StatementPurchase } from '@/records/statement';
import {
  balanceByCycle,
  getNumberOfResults,
  isDisableNextMonth,
  isDisablePrevMonth,
} from './cycles';
import {
  deadlineOf,
  getInvoiceLimitDays,
  getPrescriptionLimitDays,
  hasPassed,
} from './documentRules';
import { balanceFromCycle, renewalDay } from './limits';
import { combinePurchases, extractPurchasesByCycle } from './members';
import { describePurchase } from './purchaseRow';
import { formatShortTitleSpecialProgram } from './specialCredits';

const PELMAROSKA = 'Adicional - lista: Programa Especial de Gestante - Pelmaroska';

const payment = { total: 30, payroll: 10, cash: 5, subsidized: 15 };
/**
 * `changes` is spread last and replaces whole fields: `{ payment: null }` takes the payment away
 * instead of merging with the default one.
 */
const purchase = (id: string, changes: StatementPurchase = {}): StatementPurchase => ({
  id,
  authorization: { id },
  sequence: 2,
  timestamp: '2027-03-05T14:00:00Z',
  store: { id: '7', companyName: 'DROGARIA SOL', location: { address: 'R. UM', city: 'ITU' } },
  items: [{ quantity: 1, product: { name: 'Dipirona' }, payment }],
  payment,
  massified: { pmc: 40, discount: 10, productValue: 30 },
  ...changes,
});
const cycle = (id: string, ...purchases: StatementPurchase[]) => ({
  cursor: id,
  node: { id, balance: payment, purchases: { edges: purchases.map((node) => ({ node })) } },
});

/**
 * The gaps are deliberate: "b" has no payment and is left out of the results, "c" has a card
 * number of its own but neither items nor store, and the second dependent is null.
 */
const statement: CardStatement = {
  name: 'ANA BEATRIZ MOREIRA',
  cardNumber: '1',
  cycles: {
    edges: [
      cycle('mar', purchase('a'), purchase('b', { payment: null })),
      cycle('feb', purchase('c', { cardNumber: '9', items: [], store: null, massified: null })),
      cycle('jan', purchase('d')),
      cycle('dec', purchase('e')),
    ],
  },
  dependents: [{ cardNumber: '2', cycles: { edges: [cycle('feb', purchase('f'))] } }, null],
};
/**
 * Gives one list per member, the owner first. A purchase without details has no code, so its card
 * number stands in: "c" appears as "9" in the expectations.
 */
const codesIn = (selected: string | undefined, more?: string[]) =>
  combinePurchases(
    extractPurchasesByCycle(
      statement,
      { node: { id: selected } },
      more?.map((id) => ({ node: { id } })),
    ),
  ).map(({ data }) =>
    data.map(({ detail, cardNumber }) => detail?.purchase.purchaseCode ?? cardNumber),
  );

// A list of cycles replaces the selected one: with "mar" selected and "jan" and "dec" listed, the
// result is "d" and "e". Of four listed cycles the last is ignored, so "e" is absent there. The
// null dependent adds no third list.
test.each([
  ['the current cycle', 'mar', undefined, [['a'], []]],
  ['an older cycle with a purchase in process', 'feb', undefined, [['9'], ['f']]],
  ['a cycle that the statement lacks', 'nov', undefined, [[], []]],
  ['a cycle without an id', undefined, undefined, [[], []]],
  ['the first three of a list', 'mar', ['mar', 'feb', 'jan', 'dec'], [['a', '9', 'd'], ['f']]],
  ['a list of two', 'mar', ['jan', 'dec'], [['d', 'e'], []]],
])('purchases of %s', (_case, selected, more, expected) => {
  expect(codesIn(selected, more)).toEqual(expected);
});

// The totals equal the amounts of "a" alone, since "b" in the same cycle has no payment. The
// dependent has no cycle "mar", yet stays in the result with zero totals.
test('a member gets a name, totals and details that name one card', () => {
  const [owner, dependent] = combinePurchases(
    extractPurchasesByCycle(statement, { node: { id: 'mar' } }),
    { prescriptionSendingDeadlineInDays: 7 },
  );
  expect(owner).toMatchObject({
    name: 'Ana Moreira',
    total: {
      total: 30,
      paidInSheet: 10,
      cash: 5,
      paidCompany: 15,
      massifiedPMC: 40,
      massifiedDiscount: 10,
      massifiedProductValue: 30,
    },
    data: [
      {
        cardNumber: '1',
        price: 30,
        detail: {
          store: { id: '7', nameEstablishment: 'Drogaria Sol', addressEstablishment: 'R. Um Itu' },
          purchase: { cardNumber: '1', sequence: 2, prescriptionSendingDeadlineInDays: 7 },
          rate: { level: null },
        },
      },
    ],
  });
  expect(dependent).toMatchObject({ name: '', data: [], total: { total: 0, massifiedPMC: 0 } });
});

// Positions count from 0, the newest cycle. At least three cycles are requested, and beyond that
// one more than the position: 2 still needs 3, but 3 needs 4. Position 11 is the last of a year.
test.each([
  [0, 3, false, true],
  [2, 3, false, false],
  [3, 4, false, false],
  [11, 12, true, false],
])('position %i needs %i cycles', (position, first, isOldest, isNewest) => {
  expect(getNumberOfResults(position)).toBe(first);
  expect([isDisablePrevMonth(position), isDisableNextMonth(position)]).toEqual([
    isOldest,
    isNewest,
  ]);
});

// The prefix is cut off by its length and the rest ends at the next hyphen, so the space before
// that hyphen stays in the result. "Anual" without its colon is shorter than the prefix, which
// leaves an empty text.
test.each([
  ['Anual:', 'Anual'],
  [PELMAROSKA, 'Programa Especial de Gestante '],
  ['Adicional - lista: Programa Diabetes', 'Programa Diabetes'],
  ['Anual', ''],
  [null, 'Adicional'],
])('the short title of %s is "%s"', (title, short) => {
  expect(formatShortTitleSpecialProgram(title)).toBe(short);
});

describe('the limits of the current cycle', () => {
  const special = (specialTitle: string) => ({
    specialTitle,
    specialAmount: 100,
    specialbalance: 40,
  });
  // The two subsidies differ after shortening: the first becomes "Subsídio Mensal:" and is
  // filtered out, the second keeps a space at its end, doesn't match and is shown.
  const credit = {
    amount: 500,
    balance: 120.5,
    validity: '2027-02-28',
    specialCredit: [
      special('Anual:'),
      special(PELMAROSKA),
      special('Adicional - lista: Subsídio Mensal:'),
      special('Adicional - lista: Subsídio Mensal: - Serra Azul'),
    ],
  };
  // The subsidized parts differ, 15 for the family and 1 for the card, so that the result tells
  // which balance was used.
  const balances = { familyBalance: payment, balance: { ...payment, subsidized: 1 } };

  test('of the main one', () => {
    // The credit's `balance` is subtracted from its amount: 500 - 120.5 = 379.5. The validity is
    // shown as the day after it, so 28 February 2027 gives "01/03".
    expect(balanceFromCycle(balances, credit)).toEqual([
      {
        title: 'Limite principal',
        amount: 500,
        balance: 379.5,
        subsidized: 15,
        payroll: 15,
        validity: '01/03',
      },
    ]);
    // `toEqual` ignores undefined properties, so this also passes if amount, balance and validity
    // are present without a value.
    expect(balanceFromCycle({ balance: { subsidized: 1 } }, null)).toEqual([
      { title: 'Limite principal', subsidized: 1, payroll: 0 },
    ]);
  });

  test.each([
    ['any other company', { groupId: '41' }, []],
    [
      'a company with special credits',
      { groupId: '252' },
      ['Anual', 'Programa Especial de Gestante ', 'Subsídio Mensal: '],
    ],
    [
      'the one programme',
      { groupId: '249', hasSpecialLimit: true },
      ['Programa Especial de Gestante '],
    ],
  ])('beside it, for %s', (_case, options, expected) => {
    // The first limit is the main one and is skipped. The others follow the same subtraction, 100
    // - 40 = 60.
    const [, ...others] = balanceFromCycle(balances, credit, options);
    expect(others.map(({ title }) => title)).toEqual(expected);
    for (const other of others) expect(other).toMatchObject({ amount: 100, balance: 60 });
  });

  // Two limits are the main one and "Anual": `hasSpecialLimit` narrows the list only if the
  // programme is found.
  test('a programme that the credit lacks leaves the others', () => {
    const anual = { ...credit, specialCredit: [special('Anual:')] };
    expect(
      balanceFromCycle(balances, anual, { groupId: '249', hasSpecialLimit: true }),
    ).toHaveLength(2);
  });
});

// The day after the validity has to cross the ends of months and years, and 2028 is a leap year.
// Unreadable dates give undefined rather than an invalid text.
test.each([
  ['2027-03-04', '05/03'],
  ['2027-12-31', '01/01'],
  ['2028-02-28', '29/02'],
  ['amanhã', undefined],
  [null, undefined],
])('a credit that is good until %s renews on %s', (validity, day) => {
  expect(renewalDay(validity)).toBe(day);
});

// The first statement has just a family balance and the second just an own one, so each step of
// the fallback is reached. `card` is filled in as 0 in both.
test('a closed cycle comes to what the family spent, else to the own part, else to nothing', () => {
  const family = {
    ...statement,
    cycles: { edges: [{ node: { id: 'a', familyBalance: payment } }] },
  };
  expect(balanceByCycle(family, { node: { id: 'a' } })).toEqual({ ...payment, card: 0 });
  expect(balanceByCycle(statement, { node: { id: 'mar' } })).toEqual({ ...payment, card: 0 });
  expect(balanceByCycle(statement, null).total).toBe(0);
});

// "sempre" parts the two limits: no number means 0 days for prescriptions but no end for invoices.
// For undefined the parameter itself is left out, and both limits are 0.
test.each([
  ['30', 30, 30],
  ['15 dias', 15, 15],
  ['sempre', 0, Number.POSITIVE_INFINITY],
  [undefined, 0, 0],
])(
  'a company that sets the limit "%s" gives %s days for prescriptions and %s for invoices',
  (value, prescription, invoice) => {
    const company = {
      parameters: ['LimiteDiasEnvioReceita', 'LimiteDiasEnvioChaveDanfe'].flatMap((name) =>
        value ? [{ name, value }] : [],
      ),
    };
    expect(getPrescriptionLimitDays(company)).toBe(prescription);
    expect(getInvoiceLimitDays(company)).toBe(invoice);
  },
);

// The deadline itself already counts as passed: two days after 14:00:00 is late at 14:00:00, but
// not one second earlier. Days may come as text, and an infinite number of days is never over.
test.each([
  [2, '2027-03-07T13:59:59Z', false],
  [2, '2027-03-07T14:00:00Z', true],
  ['360', '2027-12-31T00:00:00Z', false],
  [0, '2027-03-05T14:00:00Z', true],
  [Number.POSITIVE_INFINITY, '2099-01-01T00:00:00Z', false],
])('%s days after the purchase, at %s, it is too late: %s', (days, now, isLate) => {
  expect(hasPassed(deadlineOf('2027-03-05T14:00:00Z', days), Date.parse(now))).toBe(isLate);
});

describe('the row of a purchase', () => {
  // Both documents get a limit of two days here, but by different ways: the prescription's through
  // `combinePurchases`, the invoice's through the permissions.
  const rowAt = (now: string, changes: StatementPurchase = {}, isAllowed = true) => {
    const edges = [cycle('mar', purchase('a', changes))];
    const [member] = combinePurchases(
      extractPurchasesByCycle({ cycles: { edges } }, { node: { id: 'mar' } }),
      { prescriptionSendingDeadlineInDays: 2 },
    );
    const entry = member?.data[0];
    if (!entry) throw new Error('No entry');
    return describePurchase(
      entry,
      { isAllowedSendReceita: isAllowed, isAllowedSendInvoice: isAllowed, sendInvoiceLimitDays: 2 },
      Date.parse(now),
    );
  };

  // The limits end a moment apart. Exactly two days after the purchase the prescription has
  // expired while the invoice is still pending; one second later both are over. In the last case
  // both documents were sent, which counts even months afterwards.
  test.each([
    ['2027-03-06T00:00:00Z', {}, 'Receita não enviada', 'Nota fiscal não enviada'],
    ['2027-03-07T14:00:00Z', {}, 'Envio de receita expirado', 'Nota fiscal não enviada'],
    ['2027-03-07T14:00:01Z', {}, 'Envio de receita expirado', 'Envio de nota fiscal expirado'],
    [
      '2027-09-01T00:00:00Z',
      { prescriptionSent: true, danfeKeySended: true },
      'Receita enviada',
      'Nota fiscal enviada',
    ],
  ])('at %s with %p says "%s" and "%s"', (now, changes, prescription, invoice) => {
    const row = rowAt(now, changes);
    expect([row?.prescription?.text, row?.invoice?.text]).toEqual([prescription, invoice]);
  });

  test('reads as one sentence, and names a store that is missing', () => {
    // The expected price contains a no-break space, written as an escape because it looks like a
    // normal one.
    expect(rowAt('2027-03-06T00:00:00Z')).toMatchObject({
      date: '05/03',
      place: 'Drogaria Sol',
      accessibilityLabel: 'Compra em 05/03. Na DROGARIA SOL no valor de R$\u00a030,00.  ',
      accessibilityHint: 'Toque duas vezes para enviar a receita',
    });
    expect(rowAt('2027-03-06T00:00:00Z', { store: null }, false)).toMatchObject({
      place: 'Farmácia',
      prescription: undefined,
      invoice: undefined,
      accessibilityHint: '',
    });
    expect(rowAt('2027-03-06T00:00:00Z', { timestamp: 'ontem' })).toBeUndefined();
  });
});
