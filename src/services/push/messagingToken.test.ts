import { network } from '@/platform/network';
import { pushMessaging } from '@/platform/push-messaging';
import { getItem } from '@/services/storage';
import { wait } from '@/services/timing';
import { claimMessagingToken, dropMessagingToken, loadMessagingToken } from './messagingToken';

const settled = () => wait(0);
const stored = () => getItem('fcm_token');

/** Replaces the phone's tokens and its connection. Only with a connection can a token be deleted. */
function simulatePhone({ isOnline }: { isOnline: boolean }) {
  const state = { isOnline, token: 1 };
  const listeners = new Set<() => void>();
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    const tell = () =>
      listener({ isConnected: state.isOnline, isInternetReachable: state.isOnline });
    tell();
    listeners.add(tell);
    return () => listeners.delete(tell);
  });
  jest.spyOn(pushMessaging, 'getToken').mockImplementation(async () => `token ${state.token}`);
  jest.spyOn(pushMessaging, 'deleteToken').mockImplementation(async () => {
    if (!state.isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
    state.token += 1;
  });
  const connect = async (isConnected: boolean) => {
    state.isOnline = isConnected;
    for (const tell of [...listeners]) tell();
    await settled();
  };
  return { state, connect };
}

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('a token that could not be deleted is replaced once there is a connection', async () => {
  const { connect } = simulatePhone({ isOnline: false });
  dropMessagingToken();
  // Somebody signs in before. This person gets messages by the old token, then by a new one.
  await loadMessagingToken();
  expect(await stored()).toBe('token 1');
  for (const isOnline of [true, false, true]) await connect(isOnline);
  expect(await stored()).toBe('token 2');
});

test('a token that a deletion takes on its way is asked for anew', async () => {
  simulatePhone({ isOnline: true });
  const getToken = jest.spyOn(pushMessaging, 'getToken');
  getToken.mockImplementationOnce(async () => {
    dropMessagingToken();
    return 'deleted';
  });
  await loadMessagingToken();
  expect(await stored()).toBe('token 2');
});

test('the messages of the last person end when somebody else signs in', async () => {
  const { state } = simulatePhone({ isOnline: true });
  const tokens: number[] = [];
  for (const person of ['ana', 'ana', 'otavio']) {
    await claimMessagingToken(person);
    await settled();
    tokens.push(state.token);
  }
  expect(tokens).toEqual([2, 2, 3]);
});

test('the app goes on without a token that comes late', async () => {
  jest.useFakeTimers();
  simulatePhone({ isOnline: true });
  jest.spyOn(pushMessaging, 'getToken').mockImplementation(async () => {
    await wait(20_000);
    return 'late';
  });
  const loading = loadMessagingToken();
  await jest.advanceTimersByTimeAsync(3_000);
  await loading;
  expect(await stored()).toBeNull();
  await jest.advanceTimersByTimeAsync(17_000);
  expect(await stored()).toBe('late');
  jest.useRealTimers();
});
