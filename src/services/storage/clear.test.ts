/*
 * Checks which keys clear() leaves behind when it is called without options, and that a failure or
 * a write in the middle of it costs no kept data. The tests fill the stores, run clear() and read
 * the keys back through getItem, which picks the store by key. Where timing matters, a spy on the
 * ordinary store changes what a call does.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { clear, getItem, setItem } from '@/services/storage';
import { setItem as plainSetItem } from '@/services/storage/plain';

const KEPT = {
  incentive_terms_accepted: 'terms-1',
  incentive_open_request: '{}',
  login_terms_accepted_v2: 'terms-2',
  biometryActive: 'true',
  biometryOwner: '7',
  refreshToken: 'refresh',
  viewBiometricLogin: 'false',
  countLoginModal: '2',
  showLoginModal: 'true',
  loginWithPassword: '4',
  messaging_token_outdated: 'true',
  messaging_token_owner: '7',
  '@notifications_queue_v1': '[]',
  opening_messages_used: 'id',
};
/**
 * Has keys of the encrypted store as well as keys that no list in the code names, so both steps of
 * the removal are covered.
 */
const LOST = {
  token: 'session',
  refundBindedToken: 'refund',
  sso_profile_data: '{}',
  'cache-abc': '{}',
  '@viewedOnboarding': 'true',
};

const fill = async (entries: Record<string, string>) => {
  for (const [key, value] of Object.entries(entries)) await setItem(key, value);
};
const read = async (keys: object) => {
  const entries: Record<string, string | null> = {};
  for (const key of Object.keys(keys)) entries[key] = await getItem(key);
  return entries;
};
const absent = (keys: object) => Object.fromEntries(Object.keys(keys).map((key) => [key, null]));

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('keeps only sign-in settings, accepted terms and the owner of the push messages', async () => {
  await fill({ ...KEPT, ...LOST });
  await clear();
  expect(await read({ ...KEPT, ...LOST })).toEqual({ ...KEPT, ...absent(LOST) });
});

test('an empty text is kept only if it has a meaning', async () => {
  await fill(Object.fromEntries(Object.keys(KEPT).map((key) => [key, ''])));
  await clear();
  expect(await read(KEPT)).toEqual({
    ...absent(KEPT),
    incentive_terms_accepted: '',
    login_terms_accepted_v2: '',
    refreshToken: '',
    '@notifications_queue_v1': '',
  });
});

test('what it keeps never leaves the store, so nothing is lost if the app ends meanwhile', async () => {
  await fill({ ...KEPT, ...LOST });
  // Writes to the ordinary store fail from here on, so a clear() that emptied it and then put the
  // kept values back would fail this test.
  const write = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('ended'));
  await clear();
  expect(write).not.toHaveBeenCalled();
  expect(await read(KEPT)).toEqual(KEPT);
});

test('keeps a push message that comes meanwhile', async () => {
  const queue = '@notifications_queue_v1';
  const keys = keyValueStore.keys;
  // clear() asks for the keys after it has read the texts that decide what stays, so the message
  // arrives just before the ordinary keys are removed.
  jest.spyOn(keyValueStore, 'keys').mockImplementationOnce(async () => {
    await setItem(queue, '[{}]');
    return keys();
  });
  await clear();
  expect(await getItem(queue)).toBe('[{}]');
});

test('a failed read changes nothing, and the next clear works', async () => {
  await fill({ ...KEPT, ...LOST });
  const getItemOnce = jest.spyOn(keyValueStore, 'getItem');
  // Only the first read fails. It comes before the first removal, so even the keys that should go
  // are still there.
  getItemOnce.mockRejectedValueOnce(new Error('locked'));
  await expect(clear()).rejects.toThrow('locked');
  expect(await read(LOST)).toEqual(LOST);
  await clear();
  expect(await read(LOST)).toEqual(absent(LOST));
});

test('the secrets of the session are not in the plain store', async () => {
  await plainSetItem('token', 'secret');
  expect(await keyValueStore.getItem('token')).toBeNull();
  expect(await getItem('token')).toBe('secret');
});
