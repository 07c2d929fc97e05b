/*
 * Drives `PushNotifications` through its public calls while a replaced `fetch` records what would
 * reach the push server. A complete registration makes two requests, first for the access token
 * and then for the device, so the counts below go up in twos and `sent[1]` is the first device
 * request. What `init` does depends on storage, which starts each test with only a messaging token
 * and is changed midway by some tests.
 */
import { createHash } from 'node:crypto';
import { pushMessaging } from '@/platform/push-messaging';
import { resetSession } from '@/services/session-reset';
import { getItem, setItem } from '@/services/storage';
import { wait } from '@/services/timing';
import { PushNotifications } from '.';
import { loadMessagingToken } from './messagingToken';

const profile = {
  beneficiary: {
    activeCard: { number: '60000000000000012' },
    person: { emails: [{ email: 'first@example.com' }, { email: 'last@example.com' }] },
  },
  company: { id: '42' },
};

/**
 * The given status and device answer apply only to the device request; the one for the access
 * token succeeds. Each call starts a new list, so a test can look at one phase alone.
 */
const answerPushServer = (status = 200, device: object = {}) => {
  const sent: { url: string; authorization: string | null; body: Record<string, unknown> }[] = [];
  globalThis.fetch = async (input, init) => {
    const url = String(input);
    const authorization = new Headers(init?.headers).get('Authorization');
    sent.push({ url, authorization, body: JSON.parse(String(init?.body)) });
    const isAuth = url.endsWith('/auth');
    return new Response(JSON.stringify(isAuth ? { token: 'bearer' } : device), {
      status: isAuth ? 200 : status,
    });
  };
  return sent;
};

beforeEach(async () => {
  localStorage.clear();
  await setItem('fcm_token', 'device-token');
});

it('registers the device once, with a channel for all, the company and the card', async () => {
  const sent = answerPushServer();
  expect(await PushNotifications.init(profile, null)).toBe(true);

  const md5 = (text: string) => createHash('md5').update(text).digest('hex');
  const [auth, device] = sent;
  expect(auth).toMatchObject({ authorization: null, body: { Key: 'sandbox-push-key' } });
  expect(device).toMatchObject({
    url: 'http://sandbox.test/push/device',
    authorization: 'Bearer bearer',
    body: {
      projectCode: 'tavelmira',
      card: '60000000000000012',
      balanceAccountGroupsId: null,
      userEmail: 'last@example.com',
      deviceId: 'device-token',
      deviceOs: 'android',
    },
  });
  expect(JSON.parse(String(device?.body.channels))).toEqual([
    `General-${md5('Tavelmira')}`,
    `Client-${md5('42')}`,
    `Customer-60000000000000012-${md5('Tavelmira')}`,
  ]);
  // `dayjs().format()` writes the local offset, so this pattern needs the tests to run in a time
  // zone at UTC-3.
  expect(JSON.parse((await getItem('push_server_data')) ?? '')).toEqual({
    registered_at: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d-03:00$/),
    card: '60000000000000012',
  });

  expect(await PushNotifications.init(profile)).toBe(true);
  // The flag, the messaging token and the card all match what is stored, so the second call sends
  // nothing and the count stays at 2.
  expect(sent).toHaveLength(2);
});

// The three cases fail in different ways: a 500 makes `send` give false, a 401 makes it throw, and
// the message makes `parseResponse` throw. `register` turns each into undefined and stores no
// flag, which is why the next call sends again.
it.each([
  { why: 'the server fails', status: 500 },
  { why: 'it refuses', status: 401 },
  { why: 'it answers with a message', device: { Message: 'Invalid card' } },
])('tries again at the next initialization when $why', async ({ status, device }) => {
  answerPushServer(status, device);
  expect(await PushNotifications.init(profile)).toBeUndefined();
  const sent = answerPushServer();
  expect(await PushNotifications.init(profile)).toBe(true);
  // JSON leaves out undefined values, so the key is missing here, while the null in the first test
  // is sent as null.
  expect(sent[1]?.body).not.toHaveProperty('balanceAccountGroupsId');
});

it('registers the phone when its token comes, and again when it changes', async () => {
  localStorage.clear();
  const sent = answerPushServer();
  // Without a token nothing is sent, but `init` has remembered how to register, and the token's
  // arrival triggers it.
  expect(await PushNotifications.init(profile)).toBeUndefined();
  expect(sent).toEqual([]);
  const getToken = jest.spyOn(pushMessaging, 'getToken');
  for (const token of ['first', 'second', 'second']) {
    getToken.mockResolvedValueOnce(token);
    await loadMessagingToken();
    await wait(0);
  }
  // Requests for the access token have no `deviceId` and drop out. The repeated "second" equals
  // the stored token, so no listener is told and no third registration follows.
  expect(sent.flatMap(({ body }) => body.deviceId ?? [])).toEqual(['first', 'second']);

  resetSession();
  getToken.mockResolvedValueOnce('after the sign-out');
  await loadMessagingToken();
  await wait(0);
  // Two registrations with two requests each make 4. The session reset has cleared the remembered
  // registration, so the new token adds none.
  expect(sent).toHaveLength(4);
});

it('registers the next person even if the answer for the last person comes late', async () => {
  const sent = answerPushServer();
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    // The user signs out before the server has answered.
    localStorage.clear();
    return response;
  };
  await PushNotifications.init(profile);
  // The messaging token went with the rest of the storage and no longer equals the one that was
  // sent, so `register` stores nothing for this person.
  expect(await getItem('push_server_data')).toBeNull();

  globalThis.fetch = answer;
  await setItem('fcm_token', 'device-token');
  await PushNotifications.init(profile);
  // Only the card differs from the call before. The flag and token still match, so it is the
  // comparison with the stored card that leads to a new registration.
  const other = { ...profile.beneficiary, activeCard: { number: '60000000000000029' } };
  await PushNotifications.init({ ...profile, beneficiary: other });
  expect(sent.map(({ body }) => body.card).filter(Boolean)).toEqual([
    '60000000000000012',
    '60000000000000012',
    '60000000000000029',
  ]);
});

it('registers the phone again if it had no messaging token', async () => {
  await setItem('fcm_token', 'error');
  const sent = answerPushServer();
  await PushNotifications.init(profile);
  await PushNotifications.init(profile);
  // The server accepts "error" as a device id, but `register` stores no flag for it, so the second
  // call makes both requests again. The undefined entries are the requests for the access token.
  expect(sent.map(({ body }) => body.deviceId)).toEqual([undefined, 'error', undefined, 'error']);
});

it('registers a person without an e-mail address', async () => {
  const sent = answerPushServer();
  const { activeCard } = profile.beneficiary;
  const withoutEmail = { ...profile, beneficiary: { activeCard, person: { emails: null } } };
  expect(await PushNotifications.init(withoutEmail)).toBe(true);
  expect(sent[1]?.body.userEmail).toBe('');
});

it('sends nothing for a profile without a card', async () => {
  const sent = answerPushServer();
  const withoutCard = { ...profile, beneficiary: { person: { emails: [] } } };
  await expect(PushNotifications.init(withoutCard)).rejects.toThrow();
  // `registerData` throws before the first request, and `init` lets this error through, unlike a
  // failed request.
  expect(sent).toEqual([]);
});
