import { maskNumber } from './purchaseFields';

test.each([
  // the text before, the text after a key or a paste, the number that stays
  ['', '000.012.340', '000012340'],
  ['', '118.230.456', '118230456'],
  ['', '0429-3', '0429'],
  ['', '12340 Série 1', '12340'],
  ['', 'Ag. 0429', '0429'],
  ['', ' 12 34 ', '1234'],
  ['', 'nº 12', '12'],
  ['', '12.345.678.901', '1234567890'],
  ['', 'X', ''],
  ['118230', '11824-0', '11824'],
  // Digits that are typed at the end, in the middle, and into a full field.
  ['', '1', '1'],
  ['1', '12', '12'],
  ['118230', '1189230', '1189230'],
  ['1189230', '118230', '118230'],
  ['1182304567', '11892304567', '1182304567'],
  // A paste in place of the same digits.
  ['1182307', '118230-7', '118230'],
  // A stored account that nobody has changed yet.
  ['118230456789', '118230456789', '118230456789'],
])('"%s" becomes "%s": %s', (last, typed, number) => {
  expect(maskNumber(typed, last)).toBe(number);
});
