/*
 * Plays the messaging token's life against a simulated phone: deletion offline, deletion during a
 * fetch, a change of person, and a late answer. The phone's number rises with each successful
 * deletion, while the stored token shows what the app works with.
 */
import { pushMessaging } from '@/platform/push-messaging';
import { storeToken } from '@/services/identity-provider';
import { getItem } from '@/services/storage';
import { wait } from '@/services/timing';
import { dropMessagingToken, loadMessagingToken } from './messagingToken';

const settled = () => wait(0);
const stored = () => getItem('fcm_token');

/** Replaces the phone's tokens. Only with a connection can a token be deleted. */
function simulatePhone({ isOnline = true } = {}) {
  const phone = { isOnline, token: 1 };
  jest.spyOn(pushMessaging, 'getToken').mockImplementation(async () => `token ${phone.token}`);
  jest.spyOn(pushMessaging, 'deleteToken').mockImplementation(async () => {
    if (!phone.isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
    phone.token += 1;
  });
  return phone;
}

beforeEach(() => localStorage.clear());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a token that could not be deleted is replaced once there is a connection', async () => {
  jest.useFakeTimers();
  const phone = simulatePhone({ isOnline: false });
  dropMessagingToken();
  // Somebody signs in before. This person gets messages by the old token, then by a new one.
  await loadMessagingToken();
  // The retries after 30 and 60 seconds fail offline, so the old token stays. The one after 90
  // seconds deletes it and loads token 2.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await stored()).toBe('token 1');
  phone.isOnline = true;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await stored()).toBe('token 2');
});

test('a token that a deletion takes on its way is asked for anew', async () => {
  simulatePhone();
  const getToken = jest.spyOn(pushMessaging, 'getToken');
  // The deletion raises the count of removals during the fetch, so `getToken` discards "deleted",
  // waits for the removal and asks again.
  getToken.mockImplementationOnce(async () => {
    dropMessagingToken();
    return 'deleted';
  });
  await loadMessagingToken();
  expect(await stored()).toBe('token 2');
});

test('the messages of the last person end when somebody else signs in', async () => {
  const phone = simulatePhone();
  const tokens: number[] = [];
  for (const sub of ['ana', 'ana', 'otavio']) {
    await storeToken(`x.${btoa(JSON.stringify({ sub }))}.x`);
    await settled();
    tokens.push(phone.token);
  }
  // No owner is stored at first, so the first sign-in already deletes: 1 becomes 2. The second
  // "ana" is the known owner and changes nothing; "otavio" makes it 3.
  expect(tokens).toEqual([2, 2, 3]);
});

test('the app goes on without a token that comes late', async () => {
  jest.useFakeTimers();
  simulatePhone();
  jest.spyOn(pushMessaging, 'getToken').mockImplementation(async () => {
    await wait(20_000);
    return 'late';
  });
  const loading = loadMessagingToken();
  // Loading gives up waiting after 3 seconds, but the fetch goes on and its token is stored at 3 +
  // 17 = 20 seconds.
  await jest.advanceTimersByTimeAsync(3_000);
  await loading;
  expect(await stored()).toBeNull();
  await jest.advanceTimersByTimeAsync(17_000);
  expect(await stored()).toBe('late');
});
