/*
 * These tests cover the check of a receipt's 44-digit access key, the search for the issuer's CNPJ
 * in a key, address or scanned text, and the mask and validity of a CNPJ.
 */
import {
  cnpjFormat,
  getCnpjFromReceipt,
  getCnpjFromUrlPattern,
  isAccessKeyValid,
  isCNPJValid,
} from '.';

const cnpj = '65162565000110';
/**
 * Six digits, the 14 of the CNPJ and 24 more make 44, so the issuer starts at the seventh digit.
 */
const key = `352701${cnpj}650010000012341000043210`;

// For 43 ones the weights 2 to 9, repeated from the right, add up to 229. The remainder by 11 is
// 9, and 11 - 9 gives the check digit 2.
test.each([
  ['0'.repeat(44), true],
  [`${'1'.repeat(43)}2`, true],
  [` ${'1'.repeat(43)}2 `, true],
  [`${'1'.repeat(43)}3`, false],
  ['1'.repeat(43), false],
  [`${'1'.repeat(44)}2`, false],
  [`${'0'.repeat(42)}a0`, false],
  ['', false],
  [undefined, false],
])('the access key "%s" is right: %s', (text, isRight) => {
  expect(isAccessKeyValid(text)).toBe(isRight);
});

// In an address the key is found where "p" is the first parameter, but not after "v=2&" or in the
// path.
test.each([
  [key, cnpj],
  [`https://nfce.example/qrcode?p=${key}|2|1|1|ABC`, cnpj],
  [`HTTP://nfce.example/qrcode?p=${key}`, cnpj],
  [`https://nfce.example/qrcode?v=2&p=${key}`, ''],
  [`https://nfce.example/${key}`, ''],
  [`CFe123456${cnpj}590000000`, cnpj],
  [`cfe123${cnpj}59`, cnpj],
  ['123456', ''],
  ['', ''],
  [null, ''],
])('the receipt "%s" is by "%s"', (text, issuer) => {
  expect(getCnpjFromReceipt(text)).toBe(issuer);
});

test('a text without an address holds no key in one', () => {
  expect(getCnpjFromUrlPattern(key)).toBe('');
});

test.each([
  [cnpj, '65.162.565/0001-10'],
  ['65162565000', '65162565000'],
  ['651625650001', '651625650001'],
  [undefined, undefined],
])('the CNPJ %s reads %s', (text, masked) => {
  expect(cnpjFormat(text)).toBe(masked);
});

// Fourteen zeros would satisfy the check digits, yet must be refused. A masked CNPJ is refused
// too, so the mask has to be removed beforehand.
test.each([
  [cnpj, true],
  ['65162565000111', false],
  ['65162565000210', false],
  ['00000000000000', false],
  ['65.162.565/0001-10', false],
  ['6516256500011', false],
  [undefined, false],
])('the CNPJ %s is valid: %s', (text, isValid) => {
  expect(isCNPJValid(text)).toBe(isValid);
});
