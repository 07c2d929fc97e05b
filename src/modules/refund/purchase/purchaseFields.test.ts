/*
 * Checks that the first run of digits, dots and blanks in a text becomes at most ten digits.
 */
import { maskNumber } from './purchaseFields';

test.each([
  ['000.012.340', '000012340'],
  ['118.230.456', '118230456'],
  ['0429-3', '0429'],
  ['12340 Série 1', '12340'],
  ['Ag. 0429', '0429'],
  [' 12 34 ', '1234'],
  ['nº 12', '12'],
  ['12.345.678.901', '1234567890'],
  ['X', ''],
])('the number in "%s" is "%s"', (typed, number) => {
  expect(maskNumber(typed)).toBe(number);
});
