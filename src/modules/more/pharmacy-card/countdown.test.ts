/*
 * Checks the clock's text and its end against fixed expiry times. Each row gives the milliseconds
 * left, from which the test derives `now`, so the real time plays no part.
 */
import { countdown } from './countdown';

const expiry = '2027-03-05T15:00:00.000Z';

// 59,900 ms are rounded down to 59 seconds. An unreadable expiry gives '00:00' as well, but
// without being over.
test.each([
  ['an hour before', expiry, 3_600_000, '60:00', false],
  ['12 minutes before', expiry, 720_000, '12:00', false],
  ['61 seconds before', expiry, 61_000, '1:01', false],
  ['59.9 seconds before', expiry, 59_900, '0:59', false],
  ['half a second before', expiry, 500, '0:00', false],
  ['at the expiry', expiry, 0, '00:00', true],
  ['after it', expiry, -90_000, '00:00', true],
  ['in another time zone', '2027-03-05T12:00:00-03:00', 61_000, '1:01', false],
  ['with an unreadable expiry', 'amanhã', 0, '00:00', false],
  ['without one', undefined, 0, '00:00', false],
])('the clock of a temporary number %s', (_, expireAt, left, time, isOver) => {
  expect(countdown(expireAt, Date.parse(expiry) - left)).toEqual({ time, isOver });
});
