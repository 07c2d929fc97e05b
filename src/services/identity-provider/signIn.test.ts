/*
 * Plays the provider by a spy on `oauth.authorize`: each queued answer serves one attempt. The
 * storage starts with the entries of an earlier person, so the tests can see what a sign-in
 * removes, replaces or keeps.
 */
import { OAuthError, oauth } from '@/platform/oauth';
import { simulatedDevice } from '@/platform/simulated-device';
import { getItem, setItem } from '@/services/storage';
import { loginWithAuth0, registerInSSO, registrationWithAuth0 } from '.';

const authorize = jest.spyOn(oauth, 'authorize');
const events = () =>
  simulatedDevice.reports.flatMap(({ kind, name }) => (kind === 'event' ? name : []));
const parametersSent = () => authorize.mock.calls.map(([request]) => request.additionalParameters);

beforeEach(async () => {
  localStorage.clear();
  // Drops queued answers and recorded calls, and also the lasting answer that one test sets.
  authorize.mockReset();
  simulatedDevice.reports.length = 0;
  await setItem('token', 'of the last person');
  await setItem('refreshToken', 'of the last person');
  await setItem('biometryActive', 'true');
});

test('asks up to three times for a token and keeps it', async () => {
  // An answer without an access token is no error, but it uses up an attempt.
  authorize.mockResolvedValueOnce({}).mockResolvedValueOnce({});
  authorize.mockResolvedValueOnce({ accessToken: 'new' });
  expect(await loginWithAuth0()).toBe('new');
  expect(parametersSent()).toEqual([{ user_prompt: '1' }, {}, { force_logout: '1' }]);
  expect(events()).toEqual(['handleLoginTokenNotGenerated', 'handleLoginTokenNotGenerated']);
  expect(await getItem('token')).toBe('new');
  expect(await getItem('biometryActive')).toBe('true');
  expect(await getItem('refreshToken')).toBeNull();
});

test('before a registration the provider forgets who signed in there last', async () => {
  authorize.mockResolvedValueOnce({}).mockResolvedValueOnce({ accessToken: 'new' });
  expect(await registrationWithAuth0('52998224725')).toBe('new');
  // The added `force_logout` holds for the first attempt only; the second takes its usual
  // parameters, which are empty.
  expect(parametersSent()).toEqual([{ user_prompt: '1', force_logout: '1' }, {}]);
});

test('a cancelled second attempt', async () => {
  authorize.mockResolvedValueOnce({});
  authorize.mockRejectedValueOnce(new OAuthError('authentication_failed'));
  await expect(loginWithAuth0()).rejects.toThrow('Operação cancelada pelo usuário.');
  // The second attempt runs inside the `try` of the first, so both report the failure. The error
  // thrown by the inner one has no code, so the outer one passes its text on unchanged.
  expect(events()).toEqual([
    'handleLoginTokenNotGenerated',
    'handleLoginOAuthFail',
    'handleLoginOAuthFail',
  ]);
  expect(await getItem('token')).toBeNull();
});

test('three attempts without a token', async () => {
  authorize.mockResolvedValue({});
  await expect(loginWithAuth0()).rejects.toThrow('Falha ao realizar login.');
  expect(authorize).toHaveBeenCalledTimes(3);
});

// The whole message has to match, with or without the prefix; its beginning alone gives false.
test.each([
  ['User registered, awaiting for email account confirmation', true],
  ['unconfirmed_user: User registered, awaiting for email account confirmation', true],
  ['User registered', false],
])('a registration that ends with "%s"', async (message, isWaiting) => {
  authorize.mockRejectedValueOnce(new Error(message));
  expect(await registerInSSO()).toBe(isWaiting);
});
