/*
 * Walks a profile through its life in storage: taken from a token, restored, held back once after
 * being marked stale, and withheld without a usable session.
 */
import { getItem, setItem } from '@/services/storage';
import { markProfileStale, restoreProfile, storeProfileFromToken } from './storedProfile';

beforeEach(() => localStorage.clear());

test('a profile is what the token says, kept for the next initialization', async () => {
  const claims = { sub: '7', name: 'José da Conceição', identity: '52998224725', profiles: ['x'] };
  // `btoa` takes only characters up to code 255, so each UTF-8 byte becomes one character; the "é"
  // gives two.
  const bytes = String.fromCharCode(...new TextEncoder().encode(JSON.stringify(claims)));
  const payload = btoa(bytes).replace(/\+/g, '-').replace(/\//g, '_').replace(/=/g, '');
  await setItem('token', `head.${payload}.signature`);

  const profile = { id: '7', name: 'José da Conceição', identity: '52998224725', profiles: ['x'] };
  expect(await storeProfileFromToken()).toEqual(profile);
  expect(await restoreProfile()).toEqual(profile);

  await markProfileStale();
  // The first call uses up the mark and gives null, so the second one finds the unchanged profile
  // again.
  expect(await restoreProfile()).toBeNull();
  expect(await restoreProfile()).toEqual(profile);
});

test.each([
  ['no token', null, null],
  ['the mark of a failed sign-in', 'error', null],
  ['a token without a stored profile', 'token', {}],
])('%s', async (_case, token, restored) => {
  if (token) await setItem('token', token);
  if (!restored) await setItem('sso_profile_data', '{"id":"7"}');
  expect(await restoreProfile()).toEqual(restored);
  expect(await storeProfileFromToken()).toBeNull();
  // A profile stored earlier must survive a token that can't be read.
  expect(await getItem('sso_profile_data')).toBe(restored ? null : '{"id":"7"}');
});
