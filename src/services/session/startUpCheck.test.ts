/*
 * Checks which screen `checkSession` opens for each kind of stored token, and what it reports and
 * remembers on the way. Local storage and the simulated device's reports are emptied before each
 * row, so no row sees the traces of another.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { getItem, setItem } from '@/services/storage';
import { checkSession } from './startUpCheck';

/**
 * Only the middle part carries data; the head and the signature are filler words.
 */
const tokenOf = (claims: object) => `head.${btoa(JSON.stringify(claims))}.signature`;
/**
 * The `exp` claim counts in seconds, `Date.now()` in milliseconds. An offset of -60 gives a time
 * one minute ago.
 */
const seconds = (offset: number) => Math.floor(Date.now() / 1000) + offset;

beforeEach(() => {
  localStorage.clear();
  simulatedDevice.reports.length = 0;
});

test.each([
  ['no token', null, 'onboarding', 'handleLoginFailedNoTokenFound'],
  ['a valid token', tokenOf({ exp: seconds(3600) }), 'initializing', undefined],
  ['a token that never expires', tokenOf({}), 'initializing', undefined],
  [
    'an expired token',
    tokenOf({ exp: seconds(-60) }),
    'tokenExpired',
    'handleLoginFailedExpiredToken',
  ],
  ['an unreadable token', 'nonsense', 'onboarding', 'handleLoginFailedDecodedToken'],
])('chooses the first screen for %s', async (_case, token, route, event) => {
  if (token) await setItem('token', token);
  const { initialState, error } = await checkSession();
  expect(initialState.routes[0].name).toBe(route);
  expect(simulatedDevice.reports[0]?.name).toBe(event);
  expect(error === undefined).toBe(token !== 'nonsense');
  expect(await getItem('@viewedOnboarding')).toBe(token ? 'true' : null);
});
