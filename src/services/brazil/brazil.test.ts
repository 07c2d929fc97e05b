/*
 * Checks how CPFs, phone numbers, amounts and records are read, masked and validated. The tables
 * hold an input and its expected result, and every row runs as a test of its own. Inputs range
 * from complete values to half-typed, pasted and empty ones, because the masks also run while
 * somebody types.
 */
import {
  cpfFormat,
  cpfValidationSchema,
  formatCurrency,
  formatForAccessibility,
  isCPFValid,
  isEmpty,
  isMobileNumber,
  isValidPhone,
  maskPhone,
  phoneFormat,
  setAndDelete,
  stringOnlyNumbers,
  unMaskCurrency,
} from '.';

// Falsy values come back unchanged, so 0 stays a number, while a text without digits gives null.
it.each([
  ['529.982.247-25', '52998224725'],
  ['sem números', null],
  ['', ''],
  [0, 0],
  [undefined, undefined],
  [1.5, '15'],
])('the digits of %p are %p', (value, expected) => {
  expect(stringOnlyNumbers(value)).toBe(expected);
});

// A separator appears only once a digit follows it: 529 has no point yet, 5299 has one.
it.each([
  ['529', '529'],
  ['5299', '529.9'],
  ['5299822', '529.982.2'],
  ['5299822472', '529.982.247-2'],
  ['52998224725', '529.982.247-25'],
  ['529.982.247-25', '529.982.247-25'],
  ['529982247251', '529982247251'],
  ['', ''],
])('the CPF %p shows as %p', (text, expected) => {
  expect(cpfFormat(text)).toBe(expected);
});

// After points and hyphens are removed, only the first eleven characters count, so 52998224725999
// passes. Blanks stay in and fail the check. For 529982247 the weighted sum is 295, and 2950 % 11
// gives 2, the tenth digit.
it.each([
  ['52998224725', true],
  ['529.982.247-25', true],
  [52998224725, true],
  ['52998224725999', true],
  ['111.111.111-11', true],
  ['52998224726', false],
  ['52998224735', false],
  ['00000000000', false],
  ['5299822472', false],
  ['529 982 247 25', false],
  [undefined, false],
  [0, false],
])('the CPF %p is valid: %p', (value, expected) => {
  expect(isCPFValid(value)).toBe(expected);
});

it.each([
  ['529', 'O CPF precisa ter 11 digitos'],
  ['52998224726', 'O CPF não é válido'],
  [undefined, 'Requirido'],
])('a form with the CPF %p is told "%s"', async (cpf, message) => {
  // 529 breaks both the length rule and the digit check, so all messages are gathered and the
  // expected one is looked for among them.
  const refusal = await cpfValidationSchema()
    .validate({ cpf }, { abortEarly: false })
    .catch(({ errors }) => errors);
  expect(refusal).toContain(message);
});

it.each([
  ['(11) 98765-4321', true],
  ['meu número: 11 98765-4321.', true],
  ['(11)98765-4321', false],
  ['(11) 3456-7890', false],
  ['(01) 98765-4321', false],
  ['', false],
])('%p holds a mobile number: %p', (text, expected) => {
  expect(isValidPhone(text)).toBe(expected);
});

// Only "+55" is removed. Without the plus, 55 is taken as the area code, and digits after the
// eleventh are dropped.
it.each([
  ['11', '11'],
  ['119876', '(11) 9876'],
  ['1134567890', '(11) 3456-7890'],
  ['+5511987654321', '(11) 98765-4321'],
  [11987654321, '(11) 98765-4321'],
  ['5511987654321', '(55) 11987-6543'],
  ['', ''],
])('the phone %p shows as %p', (value, expected) => {
  expect(phoneFormat(value)).toBe(expected);
});

// 021 99 98765-1234 still has thirteen digits without its zero. The last two are put back behind
// the mask, so isMobileNumber refuses the text.
it.each([
  ['11987651234', '(11) 98765-1234', true],
  ['011987651234', '(11) 98765-1234', true],
  ['5511987651234', '(11) 98765-1234', true],
  ['0055 11 98765-1234', '(11) 98765-1234', true],
  ['+55 11 98765-1234', '(11) 98765-1234', true],
  // A number whose area code is the same as the country's code, also with a digit too many.
  ['55987651234', '(55) 98765-1234', true],
  ['(55) 98765-12340', '(55) 98765-12340', false],
  ['(55) 11987-651234', '(11) 98765-1234', true],
  ['(11) 98765-12340', '(11) 98765-1234', true],
  // Numbers with other codes, or pasted behind an area code. Their first digits may be a stranger's number.
  ['021 99 98765-1234', '(21) 99987-651234', false],
  ['+55 (011) 98765-1234', '(55) 01198-7651234', false],
  ['(91) 91987651234', '(91) 91987-651234', false],
  ['+1 212 555 1234', '(12) 12555-1234', false],
  ['(11) 3456-7890', '(11) 3456-7890', false],
  ['0', '', false],
])('a phone field shows %p as %p, a complete mobile number: %p', (typed, masked, isComplete) => {
  expect(maskPhone(typed)).toBe(masked);
  expect(isMobileNumber(masked)).toBe(isComplete);
});

it('writes and reads amounts in reais', () => {
  expect(formatCurrency(1234.5)).toBe('R$\u00a01.234,50');
  expect([-0, -0.004].map(formatCurrency)).toEqual(['R$\u00a00,00', 'R$\u00a00,00']);
  // With a comma, points separate thousands. Without one, the point is the decimal sign.
  expect(['12,50', '1.234,5', '12.5', 'x', 'R$ 1,00', ''].map(formatCurrency)).toEqual([
    'R$\u00a012,50',
    'R$\u00a01.234,50',
    'R$\u00a012,50',
    '',
    '',
    '',
  ]);
  expect(formatForAccessibility('-1234.5')).toBe('-R$ 1.234,50 ');
  expect(['1.234.567,89', '10', 'R$ 10,00', ''].map(unMaskCurrency)).toEqual([
    '1234567.89',
    '10',
    0,
    0,
  ]);
});

it('gathers entries of a record under a key', () => {
  const record = { a: 1, b: 2, d: 3 };
  expect(setAndDelete(record, 'c', ['a', 'b'])).toEqual({ a: 1, b: 2 });
  // The entries are copied, so a and b stay beside c in the caller's own record.
  expect(record).toEqual({ a: 1, b: 2, d: 3, c: { a: 1, b: 2 } });
  expect([isEmpty({}), isEmpty(record)]).toEqual([true, false]);
});
