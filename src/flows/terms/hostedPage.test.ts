/*
 * Checks that only whole, non-negative positions get through, since the result is written into a
 * script.
 */
import { partIndex } from './hostedPage';

test.each([
  [2, 2],
  ['3', 3],
  [0, 0],
  [undefined, undefined],
  [null, undefined],
  ['', undefined],
  [1.5, undefined],
  [-1, undefined],
  ['0];alert(1);[0', undefined],
])('the part %p of a hosted page is %p', (given, part) => expect(partIndex(given)).toBe(part));
