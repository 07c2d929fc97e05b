/*
 * Checks how phone texts are turned into eleven digits or dropped, and how loosely an e-mail
 * address is recognised.
 */
import { isEmailValid, normalizePharmacyPhone, pickBestPhone } from './contact';

test.each([
  ['+55 (11) 98701-0001', '11987010001'],
  ['5511987010001', '11987010001'],
  ['1133334444', '11933334444'],
  ['21987010001', '21987010001'],
  // The first digits are treated as the country code, which leaves too few.
  ['55987010001', undefined],
  ['3511987010001', undefined],
  ['987010001', undefined],
  ['sem número', undefined],
  ['', undefined],
  [null, undefined],
])('the phone %s is for the pharmacy: %s', (text, phone) => {
  expect(normalizePharmacyPhone(text)).toBe(phone);
});

test('the first usable phone counts', () => {
  // Null, the three digits and the nine left of '55987010001' are passed over. The fourth entry
  // loses its 55 and wins, so the last is not reached.
  const phones = [
    null,
    { phone: '123' },
    '55987010001',
    { phone: '+5521987010002' },
    '11999990000',
  ];
  expect(pickBestPhone(phones)).toBe('21987010002');
  expect(pickBestPhone([])).toBeUndefined();
});

// The pattern needs a character before the @ on the same line, so the line break makes the fifth
// text fail.
test.each([
  ['ana@example.com', true],
  ['Ana <ana@@example.com> ', true],
  ['@example.com', false],
  ['ana@example', false],
  ['ana\n@example.com', false],
  [undefined, false],
])('%j is an e-mail address: %s', (text, isValid) => {
  expect(isEmailValid(text)).toBe(isValid);
});
