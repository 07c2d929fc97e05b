import { emailOrCpf } from './emailOrCpf';

test.each([
  // typed, after a CPF, what the field shows
  ['123', false, 'cpf', '123'],
  ['1234', true, 'cpf', '123.4'],
  ['123.456.789-0', true, 'cpf', '123.456.789-0'],
  ['12345678909', true, 'cpf', '123.456.789-09'],
  ['123.456.789-091', true, 'cpf', '123.456.789-09'],
  [' 123 456 789 09 ', false, 'cpf', '123.456.789-09'],
  ['', true, 'cpf', ''],
  ['123.456.789-09a', true, 'email', '12345678909a'],
  ['ana.souza', false, 'email', 'ana.souza'],
  [' ana.souza@empresa-sul.com.br ', false, 'email', 'ana.souza@empresa-sul.com.br'],
  [' ana.souza@empresa-sul.com.br ', true, 'email', 'ana.souza@empresa-sul.com.br'],
  ['joão@empresa.com', false, 'email', 'joo@empresa.com'],
])('%j after a CPF (%s) is %s %j', (typed, wasCpf, kind, text) => {
  expect(emailOrCpf(typed, wasCpf)).toEqual({ kind, text });
});
