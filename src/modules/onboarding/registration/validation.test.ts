/*
 * Runs the schemas of both registration steps against tables of form values. `validationErrors` is
 * expected to give undefined for valid values, and otherwise an object with one message for the
 * refused field.
 */
import { validationErrors } from '@/components/AsyncForm';
import {
  registerAccountFormValidationSchema,
  registerAccountStepTwoFormValidationSchema,
} from './validation';

/**
 * Each row of the first table overrides at most one field of this valid person, so an expected
 * error comes from that field alone. The row without changes proves that the base itself passes.
 */
const person = { name: 'Igor Prado', cpf: '271.828.182-05', phoneNumber: '(11) 98765-4321' };

// The CPF ending in 05 has the right check digits and the one ending in 06 does not. A CPF of
// zeros satisfies the check digit sums, so it needs a refusal of its own. The refused phone number
// has four digits before the hyphen instead of five.
test.each<[Partial<typeof person>, object | undefined]>([
  [{}, undefined],
  [{ name: '' }, { name: 'Nome e sobrenome é um campo obrigatório' }],
  [{ name: '   ' }, { name: 'Nome e sobrenome é um campo obrigatório' }],
  [{ cpf: '' }, { cpf: 'CPF é um campo obrigatório' }],
  [{ cpf: '271.828.182-06' }, { cpf: 'O CPF é inválido' }],
  [{ cpf: '000.000.000-00' }, { cpf: 'O CPF é inválido' }],
  [{ phoneNumber: '' }, { phoneNumber: 'Número de telefone inválido' }],
  [{ phoneNumber: '(11) 8765-4321' }, { phoneNumber: 'Número de telefone inválido' }],
])('step one shows for %j the errors %j', (changes, errors) => {
  const values = { ...person, ...changes };
  expect(validationErrors(values, registerAccountFormValidationSchema)).toEqual(errors);
});

// The first value switches the enrolment rules on. Rows with false carry no enrolment number and
// must not be asked for one. The address with a trailing space shows that the e-mail is not
// trimmed before it is checked, unlike the name in step one.
test.each<[boolean, { enrollment?: string; email: string }, object | undefined]>([
  [false, { email: 'igor@exemplo.com.br' }, undefined],
  [false, { email: '' }, { email: 'Email é um campo obrigatório' }],
  [false, { email: 'igor@exemplo' }, { email: 'Email inválido' }],
  [false, { email: 'igor@exemplo.com ' }, { email: 'Email inválido' }],
  [false, { email: 'joão@exemplo.com' }, { email: 'Email inválido' }],
  [true, { enrollment: 'cs2024A', email: 'a@b.com' }, undefined],
  [
    true,
    { enrollment: '', email: 'a@b.com' },
    { enrollment: 'Número de matrícula é um campo obrigatório' },
  ],
  ...['CS 2024', 'CS2024 ', 'CS-2024', 'CSÃ2024'].map(
    (enrollment): [boolean, { enrollment: string; email: string }, object] => [
      true,
      { enrollment, email: 'a@b.com' },
      { enrollment: 'Número de matrícula inválido' },
    ],
  ),
])(
  'step two (asks for an enrolment: %s) shows for %j the errors %j',
  (asksEnrollment, values, errors) => {
    const schema = registerAccountStepTwoFormValidationSchema(asksEnrollment);
    expect(validationErrors(values, schema)).toEqual(errors);
  },
);
