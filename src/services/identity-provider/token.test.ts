/*
 * Moves a fake clock to check when a token counts as expired if the phone and the server disagree
 * about the time. The token's arrival matters, so most tests store it before they ask.
 */
import { decodeClaims, hasExpired, storeToken } from './token';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/** Creates a token for ten minutes. The server's clock is `behind` milliseconds behind the phone's. */
const issue = (behind: number) => {
  // Claims count in seconds and the clock in milliseconds; 600 seconds are the ten minutes.
  const iat = Math.floor((Date.now() - behind) / 1000);
  return { iat, exp: iat + 600 };
};

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2027-01-01T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['right', 0],
  ['a day ahead', DAY],
  ['a day behind', -DAY],
])('a token lasts as long as it says where the phone’s clock is %s', async (_clock, behind) => {
  const claims = issue(behind);
  await storeToken('new');
  // The last moment still counts: expiry comes one millisecond after the ten minutes.
  jest.advanceTimersByTime(10 * MINUTE);
  expect(hasExpired('new', claims)).toBe(false);
  jest.advanceTimersByTime(1);
  expect(hasExpired('new', claims)).toBe(true);
});

test('a token that came before the clock was put back ends at the time that it names', async () => {
  const claims = issue(3 * 60 * MINUTE);
  await storeToken('new');
  expect(hasExpired('new', claims)).toBe(false);
  // The clock goes from 12:00 to 09:00, and the token names 09:10 as its end. At 09:11 it has
  // expired, and it stays so at 12:00.
  jest.setSystemTime(Date.now() - 3 * 60 * MINUTE);
  expect(hasExpired('new', claims)).toBe(false);
  jest.advanceTimersByTime(11 * MINUTE);
  expect(hasExpired('new', claims)).toBe(true);
  // The time at which the clock showed the token's arrival.
  jest.advanceTimersByTime((3 * 60 - 11) * MINUTE);
  expect(hasExpired('new', claims)).toBe(true);
});

test('a CPF that the token has as a number is a text', () => {
  // As a number the CPF has lost its leading zero, so ten digits have to become eleven again.
  const identity = 2998224725;
  expect(decodeClaims(`x.${btoa(JSON.stringify({ identity, exp: 1 }))}.x`)).toEqual({
    identity: '02998224725',
    exp: 1,
  });
});

test('a token that was there before ends at the time that it names', () => {
  // This token was never stored here, so only `exp` counts: five minutes are left, then it is a
  // minute over. Without `exp` it does not expire.
  expect(hasExpired('old', issue(5 * MINUTE))).toBe(false);
  expect(hasExpired('old', issue(11 * MINUTE))).toBe(true);
  expect(hasExpired('old', {})).toBe(false);
});
