/*
 * Checks that a place outside the list, such as -1, changes nothing.
 */
import { ArrayReorderer } from './ArrayReorderer';

test.each([
  [2, ['c', 'a', 'b']],
  [0, ['a', 'b', 'c']],
  [-1, ['a', 'b', 'c']],
  [3, ['a', 'b', 'c']],
])('with the place %i first: %j', (place, expected) => {
  expect(ArrayReorderer(['a', 'b', 'c'], place)).toEqual(expected);
});
