/*
 * Checks with one made-up family which cards a person gets, in what order and with what content,
 * and how card numbers and names are shortened.
 */
import { getBeneficiaryFamilyInfo, getBeneficiaryFirstName, getCardLastNumbers } from '.';

const member = (name: string, card: string | null, profile = {}) => ({
  id: name,
  person: { name: `${name} Souza`, identity: `cpf of ${name}`, shortName: `${name} SOUZA` },
  activeCard: card === null ? null : { number: card },
  profile: { admin: false, isHolder: false, ...profile },
});
const company = { businessName: 'ACME SEGUROS' };

/**
 * Caio has no active card, so he must be missing from the expected lists, while bia and duda keep
 * this order.
 */
const dependents = [member('bia', '2'), member('caio', null), member('duda', '4')];
const holder = {
  ...member('ana', '1', { isHolder: true }),
  legacy: { dependent: '0' },
  dependents,
};
/**
 * Bia as she sees herself: `admin` together with `isHolder: false` leads from her to the holder's
 * family.
 */
const admin = { ...member('bia', '2', { admin: true }), holder };

const summary = (beneficiary: Parameters<typeof getBeneficiaryFamilyInfo>[0]) =>
  getBeneficiaryFamilyInfo(beneficiary, company).map(({ id, type }) => `${id} ${type}`);

test('who sees whose cards', () => {
  const family = ['ana holder', 'bia dependent', 'duda dependent'];
  expect(summary(holder)).toEqual(family);
  expect(summary(admin)).toEqual(family);
  // Without the right, the holder is not used, and bia's own record has no `dependents`, so one
  // card remains.
  expect(summary({ ...admin, profile: { admin: false, isHolder: false } })).toEqual([
    'bia dependent',
  ]);
  // Even without a person there is one card, with an undefined id and the type "dependent".
  expect(summary(undefined)).toEqual(['undefined dependent']);
});

test('what a card shows', () => {
  const temporaryCard = {
    temporaryCardNumber: '9',
    created_at: '2024-01-01',
    expire_at: '2024-02-01',
  };
  expect(getBeneficiaryFamilyInfo({ ...holder, temporaryCard }, company)[0]).toEqual({
    id: 'ana',
    name: 'ana Souza',
    identity: 'cpf of ana',
    cardNumber: '1',
    temporaryCardNumber: '9',
    companyName: 'Acme Seguros',
    cardName: 'Ana Souza',
    created_at: '2024-01-01',
    expire_at: '2024-02-01',
    dependentNumber: '0',
    type: 'holder',
    isHolder: true,
  });
});

test('short forms', () => {
  expect(getCardLastNumbers('6035740000001234')).toBe('1234');
  expect(getCardLastNumbers('123')).toBe('123');
  expect(getBeneficiaryFirstName('Ana Souza')).toBe('Ana');
  expect(getBeneficiaryFirstName('Ana')).toBe('Ana');
});
