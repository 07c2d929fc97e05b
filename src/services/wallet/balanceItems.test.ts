/*
 * Pins down how an account of the wallet becomes a balance item for the new and the old interface.
 * Each test changes a few fields of one sample account and gives it to the adapters, with a fixed
 * day where the validity matters.
 */
import type { BalanceAccount } from '@/records/wallet';
import { adapterVornaBenfits, adapterVornaBenfitsV2 } from '.';

/**
 * The given fields are spread last, so they replace the defaults even when they are null.
 */
const account = (fields: Partial<BalanceAccount>): BalanceAccount => ({
  id: '7',
  treasuryAccountHolderId: null,
  treasuryAccountId: null,
  productId: null,
  accountHolderId: null,
  benefitType: 'MEAL',
  cardId: null,
  status: 'ACTIVE',
  createdDate: null,
  balance: 12.5,
  balanceLimit: 600,
  balanceRenewal: 10,
  label: 'Do cartão',
  ...fields,
});

test.each([
  ['6 May', 10, '2026-05-06', '2026-05-09'],
  ['on the renewal day', 10, '2026-05-10', '2026-05-09'],
  ['after it', 10, '2026-05-15', '2026-06-09'],
  ['in December', 5, '2026-12-20', '2027-01-04'],
  ['without a renewal day', null, '2026-05-15', '2026-05-31'],
  ['without one, on the 1st', null, '2026-05-01', '2026-04-30'],
  ['the 31st in a month of 30 days', 31, '2026-06-12', '2026-06-29'],
  ['the 31st in February', 31, '2027-02-28', '2027-02-27'],
  ['the 30th, on 31 January', 30, '2027-01-31', '2027-02-27'],
])('the period ends the day before the renewal: %s', (_, balanceRenewal, today, validity) => {
  // A date and time without a zone is read as local time. At 23:30, UTC has already reached the
  // next day in zones west of Greenwich, so mixing up the two would move the results there.
  const item = adapterVornaBenfitsV2(account({ balanceRenewal }), new Date(`${today}T23:30:00`));
  expect(item).toMatchObject({ validity, balanceRenewal });
});

test.each([
  ['FOOD', 'FOOD', 'Alimentação', 'Saldo Alimentação'],
  ['FOOD_MEAL', 'FOOD_MEAL', 'Refeição + Alimentação', 'Saldo Alim. + Refei.'],
  ['HEALTH', 'INCENTIVE', 'Vorna Tivaro', 'Do cartão'],
  ['FREE_BALANCE', 'FREE_BALANCE', 'Saldo livre', 'Do cartão'],
  ['CULTURE', 'DEFAULT', 'Do cartão', 'Do cartão'],
  [null, 'DEFAULT', 'Do cartão', 'Do cartão'],
])('a balance of the type %s', (benefitType, model, title, oldTitle) => {
  const given = account({ benefitType });
  // The amount is the limit of 600, not the balance of 12.5.
  expect(adapterVornaBenfitsV2(given)).toMatchObject({ model, title, amount: 600, balanceId: '7' });
  expect(adapterVornaBenfits(given)).toMatchObject({ model, title: oldTitle, balance: 12.5 });
});

test('what the gateway leaves out reads as nothing', () => {
  // CULTURE has no entry in the table of types, so the title depends on the label, which is
  // missing here.
  const empty = account({ benefitType: 'CULTURE', label: null, balance: null, balanceLimit: null });
  expect(adapterVornaBenfitsV2(empty)).toMatchObject({ title: '', balance: 0, amount: 0 });
});
