/*
 * These tests cover the order and names of the pharmacy balances, the values used when credit data
 * is absent, and the matching of an e-mail against the stored acceptances.
 */
import { balanceName, pharmacyBalances } from '.';
import { isAcceptedBy } from './incentiveTerms';

const special = (specialTitle: string) => ({ specialTitle, specialAmount: 9, specialbalance: 4 });

// The first annual credit goes before the main "Saldo" and a second one stays behind it. Without
// an annual credit the main balance leads.
test.each([
  ['no special credit', undefined, ['Saldo']],
  [
    'a programme and an annual credit',
    ['Adicional - lista: Programa Especial de Gestante - Pelmaroska', 'Anual:'],
    ['Anual:', 'Saldo', 'Saldo: Programa Especial de Gestante - Pelmaroska'],
  ],
  ['two annual ones', ['Anual 1', 'Anual 2'], ['Anual 1', 'Saldo', 'Anual 2']],
  ['none that is annual', ['A', 'B'], ['Saldo', 'A', 'B']],
])('lists the pharmacy balances with %s', (_, titles, names) => {
  const credit = { amount: 300, balance: 120.5, validity: '2027-01-31' };
  const items = pharmacyBalances({ ...credit, specialCredit: titles?.map(special) });
  expect(items.map(balanceName)).toEqual(names);
  // The renewal day is the day after the validity date: 31 January plus one day is 1 February, so
  // 1.
  expect(items.every(({ balanceRenewal }) => balanceRenewal === 1)).toBe(true);
  expect(items.find(({ isSpecialCredit }) => !isSpecialCredit)).toMatchObject(credit);
});

test('a card without a credit, or with an unreadable date, still has its balance', () => {
  expect(pharmacyBalances(null)).toMatchObject([{ amount: 0, balance: 0, balanceId: null }]);
  expect(pharmacyBalances({ validity: 'em breve' })[0]?.balanceRenewal).toBeUndefined();
});

test.each([
  ['ana@b.com', 'null|ana@b.com', true],
  ['ana@b.com', 'ana@b.com|bia@b.com', true],
  ['ana@b.com', 'mariana@b.com', false],
  ['ana@b.com', 'ana@b.com.br', false],
  ['ana@b.com', null, false],
  ['', 'null|', false],
  [undefined, 'null|undefined', false],
])('%s has accepted the terms by "%s": %s', (email, stored, expected) => {
  expect(isAcceptedBy(email, stored)).toBe(expected);
});
