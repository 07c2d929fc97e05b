/*
 * Pins down the texts the home shows and speaks for a balance, with tables of inputs and exact
 * expected strings. One credit and the pharmacy balance built from it serve as the base, and the
 * rows override single fields to isolate one rule at a time.
 */
import { balancesOf, renewalLine, type ShownBalance, spokenBalance, titleOf } from './balances';

/**
 * The amount and the balance differ on purpose: the expected 40 proves that the balance is the one
 * shown.
 */
const special = (specialTitle: string) => ({
  specialTitle,
  specialAmount: 100,
  specialbalance: 40,
});
/**
 * Expected as 'Programa Especial de Gestante ', without the prefix and the part after the last
 * dash. The space before that dash stays, hence the two spaces before 40 in the table.
 */
const programme = special('Adicional - lista: Programa Especial de Gestante - Pelmaroska');
/**
 * Left out of the expected list even for group 249, as is the null entry beside it.
 */
const subsidy = special('Adicional - lista: Subsídio Mensal:');
/**
 * The validity is the last day of the period: 2027-06-09 gives a renewal on 10/06, the day after.
 */
const credit = { amount: 300, balance: 150.5, validity: '2027-06-09' };

test.each([
  ['nothing without a credit', null, '252', []],
  ['the pharmacy alone', credit, '252', ['Saldo Farmácia 150.5']],
  [
    'the special credits of a group that has them, in their order',
    {
      ...credit,
      specialCredit: [special('Anual:'), subsidy, null, special('Adicional - lista: B')],
    },
    '249',
    ['Saldo Farmácia 150.5', 'Anual 40', 'B 40'],
  ],
  [
    'none of them for other companies',
    { ...credit, specialCredit: [special('Anual:')] },
    '41',
    ['Saldo Farmácia 150.5'],
  ],
  [
    'the pregnancy programme alone, whatever the company',
    { ...credit, specialCredit: [special('Anual:'), programme] },
    '41',
    ['Saldo Farmácia 150.5', 'Programa Especial de Gestante  40'],
  ],
])('the home shows %s', (_, given, groupId, shown) => {
  // A null credit must give an empty list and not throw, since the result is mapped at once.
  const balances = balancesOf(given, groupId);
  expect(balances.map(({ title, balance }) => `${title} ${balance}`)).toEqual(shown);
});

/**
 * Has no `balanceRenewal` and still renews. An explicit null, as in one row below, is what means
 * that it never does.
 */
const pharmacy: ShownBalance = { ...credit, title: 'Saldo Farmácia', model: 'PHARMACY' };
const all = { showRenewDate: true, showLimit: true };
/**
 * Turns no-break spaces into plain ones, so the expected amounts can be typed with an ordinary
 * space.
 */
const plain = (text: string) => text.replaceAll('\u00a0', ' ');

test.each<[string, ShownBalance, typeof all, string]>([
  ['both', pharmacy, all, 'Renovação: 10/06, R$ 300,00'],
  ['the limit alone', pharmacy, { ...all, showRenewDate: false }, 'R$ 300,00'],
  ['the date alone', pharmacy, { ...all, showLimit: false }, 'Renovação: 10/06'],
  ['nothing', pharmacy, { showRenewDate: false, showLimit: false }, ''],
  ['no date that is missing', { ...pharmacy, validity: null }, all, 'R$ 300,00'],
  ['no limit that is missing', { ...pharmacy, amount: null }, all, 'Renovação: 10/06'],
  ['nothing of what never renews', { ...pharmacy, balanceRenewal: null }, all, ''],
  ['nothing of a meal benefit', { ...pharmacy, model: 'MEAL' }, all, ''],
])('the renewal line tells %s', (_, balance, shown, expected) => {
  expect(plain(renewalLine(balance, balance.model, shown))).toBe(expected);
});

// The sentence shrinks with the data: no amount leaves out the new value, an unreadable date or a
// meal benefit leaves out the renewal, and no balance leaves the title alone.
test.each<[ShownBalance, string]>([
  [
    pharmacy,
    'Seu limite principal é de R$ 150,50  , com renovação no dia 10/06 para o valor de R$ 300,00 .',
  ],
  [{ ...pharmacy, model: 'MEAL' }, 'Seu limite principal é de R$ 150,50 .'],
  [{ ...pharmacy, validity: 'em breve' }, 'Seu limite principal é de R$ 150,50 .'],
  [
    { ...pharmacy, amount: undefined },
    'Seu limite principal é de R$ 150,50  , com renovação no dia 10/06.',
  ],
  [{ ...pharmacy, balance: undefined }, 'Saldo Farmácia'],
])('of %o is said: %s', (balance, expected) => {
  expect(spokenBalance(balance, balance.model)).toBe(expected);
});

test('the fuel benefit goes by its new name, in a record that cannot be changed', () => {
  // Writing to a frozen object throws in a module, so this fails if `titleOf` renames the record
  // in place instead of returning another title.
  const fuel = Object.freeze({ title: 'Saldo Combustível', model: 'FUEL' } as const);
  expect(titleOf(fuel)).toBe('Saldo Mobilidade');
});
