/*
 * Holds 5.16.16 against higher, equal, lower, short and unreadable minimums; in 5.x.20 the x is
 * skipped and 20 decides.
 */
import { isVersionBelowMin } from './isVersionBelowMin';

test.each([
  ['5.16.16', false],
  ['5.16.17', true],
  ['5.17', true],
  ['5.16', false],
  ['6', true],
  ['10.0.0', true],
  ['4.99.99', false],
  ['5.16.16.1', false],
  ['5.x.20', true],
  ['abc', false],
  ['', false],
  [undefined, false],
])('version 5.16.16 with the minimum %p is too old: %p', (minimum, isBelow) => {
  expect(isVersionBelowMin('5.16.16', minimum)).toBe(isBelow);
});
