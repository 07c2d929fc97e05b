/*
 * Checks the rules for invited dependents through the folder's index: which typed values are valid
 * and what message each gets, how a server refusal becomes a text, and how typed data is merged
 * into the family. The cases share `right`, a set of valid data, and `holder`, the CPF that a
 * dependent may not have. Nothing is rendered or sent, because the functions under test are plain
 * ones.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { NETWORK_REQUEST_FAILED } from '@/services/graphql';
import {
  type InvitedField,
  isDataValid,
  isFieldValid,
  messageFor,
  refusalText,
  withInvited,
} from '.';

const holder = '529.982.247-25';
const right = { cpf: '736.194.825-19', phone: '(11) 98701-0099', email: 'elisa@example.com' };

// Incomplete numbers are invalid but get no message: '736.194.825' has 11 of 14 characters, '(11)
// 3870-1009' has 14 of 15. An e-mail has no such length, so even an empty one gets its message.
test.each<[field: InvitedField, value: string, isValid: boolean, message: string | undefined]>([
  ['cpf', '736.194.825-19', true, undefined],
  ['cpf', '', false, undefined],
  ['cpf', '736.194.825', false, undefined],
  ['cpf', '736.194.825-10', false, 'O CPF digitado não é válido'],
  ['cpf', '000.000.000-00', false, 'O CPF digitado não é válido'],
  ['cpf', '529.982.247-25', false, 'O CPF não pode ser o mesmo que o do titular'],
  ['phone', '(11) 98701-0099', true, undefined],
  ['phone', '', false, undefined],
  ['phone', '(11) 3870-1009', false, undefined],
  ['phone', '(11) 88701-0099', false, 'O Telefone digitado não é válido'],
  ['phone', '(01) 98701-0099', false, 'O Telefone digitado não é válido'],
  ['email', 'elisa@example.com', true, undefined],
  ['email', '', false, 'O e-mail digitado não é válido'],
  ['email', 'elisa@example', false, 'O e-mail digitado não é válido'],
])('%s %p is fit to invite: %p', (field, value, isValid, message) => {
  // Only one field departs from valid data, so the whole set must be exactly as valid as that
  // field.
  const data = { ...right, [field]: value };
  expect(isFieldValid(field, data, holder)).toBe(isValid);
  expect(isDataValid(data, holder)).toBe(isValid);
  expect(messageFor(field, data, holder)).toBe(message);
});

/**
 * These texts must equal the keys in `refusalText.ts` to the letter, since the lookup there is
 * exact.
 */
const cpf = 'data.must be a valid identity/CPF number';
const phone = "newPhone.must be a valid phone number, with leading '+', intl and region code";
const email = 'newEmail.email must be an email';

const refused = (message?: unknown) =>
  new CombinedGraphQLErrors({
    errors: [{ message: 'Bad Request', extensions: { exception: { response: { message } } } }],
  });
const GENERAL = 'Ooops, algo deu errado! Tente novamente mais tarde.';

test.each([
  [refused([phone]), 'O campo a seguir não é válido: telefone'],
  [refused([cpf, email]), 'Os campos a seguir não são válidos: CPF, e-mail'],
  [refused([cpf, 'data.too long']), 'O campo a seguir não é válido: CPF'],
  [refused(['data.too long']), GENERAL],
  [refused(), GENERAL],
  [new CombinedGraphQLErrors({ errors: [{ message: 'x' }] }), GENERAL],
  [new Error(NETWORK_REQUEST_FAILED), CONNECTION_ERROR],
])('the refusal %# is told by its fields', (failure, text) => {
  expect(refusalText(failure)).toBe(text);
});

test('changes only the invited dependents of the family', () => {
  const [caio, elisa] = [
    { id: '1', person: { shortName: 'CAIO' } },
    { id: '2', person: { shortName: 'ELISA', identity: '0' } },
  ];
  const family = { person: { name: 'Regina' }, dependents: [caio, elisa] };
  const { cpf: identity, phone, email } = right;
  expect(withInvited(family, [{ id: '2', ...right }])).toEqual({
    ...family,
    dependents: [
      caio,
      {
        id: '2',
        person: { shortName: 'ELISA', identity, phones: [{ phone }], emails: [{ email }] },
      },
    ],
  });
  // One unknown id makes the whole result undefined, not a partly changed family.
  expect(withInvited(family, [{ id: '3', ...right }])).toBeUndefined();
});
