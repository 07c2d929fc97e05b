/*
 * Checks the sign-in field's text handling by feeding it one change after another, each with the
 * state that the last one returned. The cases cover slow typing, typing that is faster than the
 * display, and pasting.
 */
import { emailOrCpf, NO_LOGIN } from './emailOrCpf';

/** Types the keys and gives the text of the field after each. "<" deletes the last character. */
const type = (keys: string, start = NO_LOGIN) =>
  [...keys].reduce(
    (last, key) => emailOrCpf(key === '<' ? last.text.slice(0, -1) : last.text + key, last),
    start,
  );

// In "12345<a" the delete turns "123.45" into "123.4", the mask is taken off to give "1234", and
// the letter then makes it the address "1234a".
test.each([
  ['1234', 'cpf', '123.4'],
  ['123456789091', 'cpf', '123.456.789-09'],
  ['1234<', 'cpf', '123'],
  ['1<', 'cpf', ''],
  ['1234a', 'email', '1234a'],
  ['12345<a', 'email', '1234a'],
  ['ana.souza@empresa-sul.com.br', 'email', 'ana.souza@empresa-sul.com.br'],
  ['11987654321@gmail.com', 'email', '11987654321@gmail.com'],
  ['5511987654321@gmail.com', 'email', '5511987654321@gmail.com'],
  ['23.maria@example.com', 'email', '23.maria@example.com'],
  ['23.m<maria@example.com', 'email', '23.maria@example.com'],
  ['23--maria@example.com', 'email', '23--maria@example.com'],
])('typing %s shows a %s, %j', (keys, kind, text) => {
  expect(type(keys)).toMatchObject({ kind, text });
});

test.each([
  ['1234567', '123.456.7'],
  ['23.maria@example.com', '23.maria@example.com'],
  ['5511987654321@gmail.com', '5511987654321@gmail.com'],
])('typing %s before the phone shows the mask gives %s', (keys, text) => {
  // Adds each key to the reported text instead of the shown one: after "1234" the next change is
  // "12345", not "123.45".
  const typed = [...keys].reduce((last, key) => emailOrCpf(last.reported + key, last), NO_LOGIN);
  expect(typed.text).toBe(text);
});

test.each([
  [' 123 456 789 09 ', 'cpf', '123.456.789-09'],
  ['123.456.789-09', 'cpf', '123.456.789-09'],
  [' ana.souza@empresa-sul.com.br ', 'email', 'ana.souza@empresa-sul.com.br'],
  ['joão@empresa.com', 'email', 'joo@empresa.com'],
])('pasting %j, also over a CPF, shows a %s, %j', (pasted, kind, text) => {
  expect(emailOrCpf(pasted, NO_LOGIN)).toMatchObject({ kind, text });
  // A paste that replaces a masked CPF has to give the same result as one into an empty field.
  expect(emailOrCpf(pasted, type('98765432100'))).toMatchObject({ kind, text });
});
