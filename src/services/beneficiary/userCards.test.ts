/*
 * These tests check how a holder, dependents and company become the cards shown for a family, and
 * how gender codes become labels. The fixtures leave out fields on purpose, so the fallback texts
 * are tested along with the formatting.
 */
import { combineCards, formatUserCard, translateEnumGender } from '.';

const company = { businessName: 'ACME SEGUROS' };
const maria = {
  person: {
    name: 'MARIA DA SILVA SANTOS',
    shortName: 'MARIA SANTOS',
    identity: '52998224725',
    phones: [{ phone: '+5511987010001' }, { phone: '2' }],
    emails: [{ email: 'maria@x.com' }],
  },
  activeCard: { number: '6371' },
};
const bia = { person: { name: 'Bia' }, activeCard: null };

// The second phone, "2", must not appear, because a card takes the first entry. The initials come
// from the full name, while cardName comes from the person's shortName.
test('what is shown of a member', () => {
  expect(formatUserCard(maria, company)).toEqual({
    initials: 'MS',
    name: 'Maria Santos',
    cpf: '529.982.247-25',
    phoneNumber: '+5511987010001',
    mail: 'maria@x.com',
    companyName: 'ACME SEGUROS',
    cardNumber: '6371',
    cardName: 'Maria Santos',
    confirmed: true,
  });
});

// An undefined holder still yields one card, with an empty name and "---", so the list is not
// empty while data is absent.
test.each([
  ['nobody yet', undefined, [['', '---']]],
  ['nothing of the person', { dependents: null }, [['', '---']]],
  ['nobody else', { ...maria, dependents: [] }, [['Maria Santos', '529.982.247-25']]],
  [
    'a dependent without card or CPF',
    { ...maria, dependents: [{ person: { name: 'Caio', identity: '' } }, bia] },
    [
      ['Maria Santos', '529.982.247-25'],
      ['Caio', '---'],
      ['Bia', '---'],
    ],
  ],
])('a family with %s', (_case, holder, family) => {
  expect(combineCards(holder, company).map(({ name, cpf }) => [name, cpf])).toEqual(family);
});

test.each([
  ['FEMALE', 'Feminino'],
  ['female', '---'],
  [undefined, '---'],
])('the gender %s reads %s', (gender, label) => {
  expect(translateEnumGender(gender)).toBe(label);
});
