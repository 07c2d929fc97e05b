/*
 * Pins down how lists of server errors turn into messages for a form. The first table feeds raw
 * lists to convertGraphQLErrors and compares the whole record, the next tests cover inherited
 * names and the form-wide message, and the last table checks where serverErrorsOfResult finds its
 * errors. The expected values mirror the order in which those functions decide, so a change of
 * precedence shows up here.
 */
import { FORM_ERROR } from 'final-form';
import { convertGraphQLErrors, serverErrorsOfResult, submissionErrors } from './serverErrors';

/**
 * Must equal GENERAL_ERROR in serverErrors.ts, which is not exported.
 */
const GENERAL = 'Alguma coisa deu errado';

test.each<[string, unknown, object]>([
  [
    'the first text of each field',
    [{ message: 'Revise', state: { cpf: ['Já existe', 'Inválido'], name: ['Curto'] } }],
    { cpf: 'Já existe', name: 'Curto', error: 'Revise' },
  ],
  [
    'a later element over an earlier one',
    [{ message: 'Um', state: { cpf: ['Já existe'] } }, { state: { cpf: ['Bloqueado'] } }],
    { cpf: 'Bloqueado', error: GENERAL },
  ],
  [
    'nested paths',
    [
      {
        validationErrors: { 'address.street': ['Falta a rua', 'Curta'], 'address.city': ['Falta'] },
      },
    ],
    { address: { street: 'Falta a rua', city: 'Falta' } },
  ],
  [
    'paths in place of what came before',
    [
      { message: 'Um', state: { cpf: ['Já existe'] } },
      { validationErrors: { name: ['Curto'] } },
      { message: 'Depois' },
    ],
    { name: 'Curto' },
  ],
  [
    'a path below one that has its text',
    [{ validationErrors: { address: ['Falta'], 'address.street': ['Falta a rua'] } }],
    { address: 'Falta' },
  ],
  ['a message alone', [{ message: 'Fora do ar' }], { error: 'Fora do ar' }],
  ['an element that is no record', [null], { error: GENERAL }],
  ['what is no list', { message: 'Fora do ar' }, {}],
])('reads %s', (_, errors, record) => {
  expect(convertGraphQLErrors(errors)).toEqual(record);
});

test('skips paths that would reach beyond the record', () => {
  const paths = { '__proto__.polluted': ['x'], 'constructor.polluted': ['x'], cpf: ['Já existe'] };
  // JSON.parse makes `__proto__` a key of its own, whereas an object literal would set the
  // prototype and leave nothing to skip.
  const state = JSON.parse('{"__proto__": ["x"], "cpf": ["Já existe"]}');

  expect(convertGraphQLErrors([{ validationErrors: paths }])).toEqual({ cpf: 'Já existe' });
  expect(convertGraphQLErrors([{ state }])).toEqual({ cpf: 'Já existe', error: GENERAL });
  // Had the `__proto__` path been followed, put would have written to Object.prototype, and plain
  // objects would show the property.
  expect({}).not.toHaveProperty('polluted');
  expect(Object).not.toHaveProperty('polluted');
});

test('gives the form a message of its own', () => {
  expect(submissionErrors([{ validationErrors: { cpf: ['Já existe'] } }])).toEqual({
    [FORM_ERROR]: 'Por favor, corrige o formulário',
    cpf: 'Já existe',
  });
  // An empty list yields an empty record, which means no submission errors.
  expect(submissionErrors([])).toBeUndefined();
});

const fieldErrors = [{ validationErrors: { cpf: ['Já existe'] } }];
// The text comes back only if the first error has a message and no validationErrors; otherwise the
// list itself does, as for `[{}]`.
test.each<[string, unknown, unknown]>([
  ['nothing', undefined, undefined],
  ['a result without errors', { id: 1, errors: [] }, undefined],
  ['a message', { errors: [{ message: 'Fora do ar' }] }, 'Fora do ar'],
  ['errors without a message', { errors: [{}] }, [{}]],
  ['errors at fields', { errors: fieldErrors }, fieldErrors],
  ['errors in the extensions', { extensions: { validationErrors: fieldErrors } }, fieldErrors],
])('finds the errors of a submission that completes with %s', (_, result, errors) => {
  expect(serverErrorsOfResult(result)).toEqual(errors);
});
