import { network } from '@/platform/network';
import { pushMessaging } from '@/platform/push-messaging';
import { setItem } from '@/services/storage';
import { claimMessagingToken, dropMessagingToken, getMessagingToken } from './messagingToken';

const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

/** Replaces the phone's connection. It is offline until the test calls `connect`. */
function holdNetwork() {
  let tell = (_isConnected: boolean) => {};
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    tell = (isConnected) => listener({ isConnected, isInternetReachable: isConnected });
    tell(false);
    return () => {
      tell = () => {};
    };
  });
  return { connect: () => tell(true) };
}

test.each([
  ['nobody has signed in', false],
  ['somebody else has a token by then', true],
])(
  'a token that could not be deleted at the sign-out is deleted once there is a connection: %s',
  async (_case, isTaken) => {
    const phone = holdNetwork();
    const deleteToken = jest.spyOn(pushMessaging, 'deleteToken').mockReset();
    deleteToken.mockRejectedValueOnce(new Error('offline'));
    dropMessagingToken();
    await settled();
    expect(deleteToken).toHaveBeenCalledTimes(1);

    if (isTaken) await setItem('token', 'of somebody else');
    if (isTaken) await getMessagingToken();
    phone.connect();
    await settled();
    phone.connect();
    await settled();
    expect(deleteToken).toHaveBeenCalledTimes(2);
  },
);

test('a token is deleted after a start without a connection, unless somebody signs in first', async () => {
  for (const [session, deletions] of [
    [null, 3],
    ['of otavio', 2],
  ] as const) {
    localStorage.clear();
    if (session) await setItem('token', session);
    const phone = holdNetwork();
    const deleteToken = jest.spyOn(pushMessaging, 'deleteToken').mockReset();
    deleteToken
      .mockRejectedValueOnce(new Error('offline'))
      .mockRejectedValueOnce(new Error('offline'));
    dropMessagingToken();
    await settled();
    await getMessagingToken();
    phone.connect();
    await settled();
    expect(deleteToken).toHaveBeenCalledTimes(deletions);
  }
});

test('the messages of the last person end when somebody else signs in', async () => {
  localStorage.clear();
  const deleteToken = jest.spyOn(pushMessaging, 'deleteToken').mockReset();
  for (const person of ['ana', 'ana', 'otavio']) {
    await claimMessagingToken(person);
    await settled();
  }
  expect(deleteToken).toHaveBeenCalledTimes(2);
});
