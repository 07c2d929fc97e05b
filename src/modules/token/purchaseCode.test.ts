/*
 * Pins the codes of one card to fixed times, given in UTC so that the time zone of the machine
 * doesn't matter. The last two columns are the expected code and the seconds left.
 */
import { getRemainingTime, purchaseCode } from './purchaseCode';

const card = '6037990000001234';

test.each([
  ['at the start of a step', card, '15:00:00.000', '67854', 30],
  ['in it', card, '15:00:10.000', '67854', 20],
  ['at its end', card, '15:00:29.999', '67854', 1],
  ['in the next one', card, '15:00:30.000', '41160', 30],
  ['with a zero in front', card, '15:03:45.500', '09769', 15],
  ['of a number with blanks', '6037 9900 0000 1234', '15:00:00.000', '67854', 30],
  ['of no card', '', '15:00:00.000', undefined, 30],
  ['of a number without digits', '—', '15:00:00.000', undefined, 30],
])('the code %s', (_, cardNumber, time, code, seconds) => {
  // At 15:00:29.999 the 29 whole seconds count, so 1 is left and not 0.
  const now = Date.parse(`2024-05-15T${time}Z`);
  expect(purchaseCode(cardNumber, now)).toBe(code);
  expect(getRemainingTime(now)).toBe(seconds);
});
