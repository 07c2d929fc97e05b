/*
 * Checks the consent receipts against a fake `fetch`, which records each request in `sent` and
 * replies with whatever `answer` gives at that moment. Both are reset before each test, so a test
 * can swap `answer` at any point and count requests from zero.
 */
import { act, renderHook } from '@testing-library/react-native';
import { cancelRequests } from '@/services/session-reset';
import { settings } from '@/settings';
import { postConsentReceipt, useOneTrustSendAgreements } from '.';

const address = `${settings.ONE_TRUST_REQUEST_API_URL}/consentreceipts`;
let sent: { url: string; body: string; headers: Headers }[];
let answer: () => Promise<Response>;

beforeEach(() => {
  sent = [];
  answer = async () => new Response(null, { status: 204 });
  globalThis.fetch = (url, init) => {
    sent.push({ url: String(url), body: String(init?.body), headers: new Headers(init?.headers) });
    return answer();
  };
});

// The setting is text, and it is only compared with the empty string, so even "false" marks the
// receipt as a test.
test.each([
  ['true', true],
  ['false', true],
  ['', false],
])('with the test setting %p a receipt says test: %p', async (setting, isTest) => {
  settings.ONE_TRUST_TEST = setting;
  const identifier = 'Ana@Example.com';
  await postConsentReceipt({ identifier, requestInformation: 'place', purposeId: 'terms' });

  // Compared as exact text, so the order of the keys counts, and the capitals of the identifier
  // must survive.
  const receipt = `{"identifier":"${identifier}","test":${isTest},"requestInformation":"place","purposes":[{"Id":"terms"}]}`;
  expect(sent).toMatchObject([{ url: address, body: receipt }]);
  expect(sent[0]?.headers.has('authorization')).toBe(false);
});

test('a receipt that was not taken fails, except for the one before a facial check', async () => {
  const acceptance = { identifier: '1', requestInformation: 'place', purposeId: 'terms' };
  answer = async () => new Response(null, { status: 401 });
  await expect(postConsentReceipt(acceptance)).rejects.toThrow('401');

  // The 401 still applies here, yet the hook reports no error. Its request is `sent[1]`, after the
  // direct one.
  const { result } = renderHook(useOneTrustSendAgreements);
  await act(() => result.current.mutateAsync({ identifier: '529.982.247-25' }));
  expect(result.current).toMatchObject({ isLoading: false, isError: false, error: '' });
  expect(JSON.parse(sent[1]?.body ?? '')).toMatchObject({
    identifier: '529.982.247-25',
    requestInformation: settings.ONE_TRUST_TOKEN,
    purposes: [{ Id: settings.ONE_TRUST_ID_BIO_VORNA }],
  });
});

test('two presses give one receipt', async () => {
  const { result } = renderHook(useOneTrustSendAgreements);
  const { mutateAsync } = result.current;
  // The second call starts before the first has ended, so it gets the promise that is already
  // running.
  await act(() =>
    Promise.all([mutateAsync({ identifier: '1' }), mutateAsync({ identifier: '1' })]),
  );
  expect(sent).toHaveLength(1);
  // The first receipt has ended by now, so the same call sends a new one.
  await act(() => mutateAsync({ identifier: '1' }));
  expect(sent).toHaveLength(2);
});

test('a sign-out cancels a receipt that is being sent', async () => {
  let finish = (_: Response) => {};
  answer = () =>
    new Promise((done) => {
      // Keeps the request open until the test ends it, so that the cancellation comes first.
      finish = done;
    });
  const receipt = { identifier: '1', requestInformation: 'place', purposeId: 'terms' };
  const posted = postConsentReceipt(receipt);
  cancelRequests();
  await expect(posted).rejects.toThrow('The session has ended');
  // A late success must not matter: the promise has already been rejected.
  finish(new Response(null, { status: 204 }));
});
