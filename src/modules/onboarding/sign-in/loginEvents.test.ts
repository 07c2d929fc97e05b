import { loginFormat } from './loginEvents';

test.each([
  ['529.982.247-25', 'cpf', true],
  ['529.982.247-26', null, false],
  ['529.982', null, false],
  ['ana@example.com', 'email', true],
  ['ana@example', null, false],
  ['ana maria@example.com', null, false],
  // The reports count an e-mail address with a digit as a CPF.
  ['ana7@example.com', null, false],
])('the login %s counts as %s', (login, meio_login, possui_formato_valido) => {
  expect(loginFormat(login)).toEqual({ meio_login, possui_formato_valido });
});
