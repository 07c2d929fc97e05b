/*
 * Runs `checkPassword` against simulated gateway answers, and checks the outcome it gives as well
 * as what it leaves in the store. Each test starts with a stored profile and the session token
 * `old`, so a different token afterwards means that the open session was replaced.
 */
import { getItem, setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { checkPassword } from './checkPassword';

/**
 * Has the shape of a refused sign-in: the server's text is under `user error`, and the code and
 * the attempt number come as text in the headers.
 */
const refusal = (text: string, headers = {}) => ({
  errors: [
    {
      message: 'Request failed with status code 401',
      extensions: { response: { status: 401, headers, body: { 'user error': text } } },
    },
  ],
});
const wrong = 'Usuário ou senha inválida';
const blocked = { outcome: 'blocked', message: 'Sua conta está bloqueada temporariamente.' };
const unknown = { outcome: 'unknown', message: 'Ooops, não foi possivel validar a senha.' };

beforeEach(async () => {
  localStorage.clear();
  // Both names are stored, so the request shows which one wins: the CPF, and not the e-mail
  // address.
  await setItem(
    'sso_profile_data',
    JSON.stringify({ identity: '52998224725', email: 'old@example.com' }),
  );
  await setItem('token', 'old');
});

test.each([
  ['keeps the open session', false, { token: 'old', refreshToken: null }],
  [
    'replaces the open session if the caller wants it',
    true,
    { token: 'new', refreshToken: 'refresh' },
  ],
])(
  'the right password %s, and does not count as a sign-in',
  async (_case, renewsSession, session) => {
    const sent = answerOperations(() => ({
      data: { SSO_OAUTH_createToken: { access_token: 'new', refresh_token: 'refresh' } },
    }));
    expect(await checkPassword('123', { renewsSession })).toEqual({ outcome: 'right' });
    // The stored digits 52998224725 have to be sent with their mask.
    expect(sent[0]?.variables).toEqual({ input: { username: '529.982.247-25', password: '123' } });
    expect(await getItem('token')).toBe(session.token);
    expect(await getItem('refreshToken')).toBe(session.refreshToken);
    expect(await getItem('loginWithPassword')).toBeNull();
  },
);

// The attempt number decides between the first two outcomes: 2 is below the blocking attempt 3 and
// stays `wrong`, while 3 gives `blocked` for the same text.
test.each<[string, () => object, object]>([
  [
    'a wrong password',
    () => refusal(wrong, { errorcode: '1', attempt: '2' }),
    { outcome: 'wrong', message: wrong, attempt: 2 },
  ],
  [
    'the wrong password that blocks',
    () => refusal(wrong, { errorcode: '2', attempt: '3' }),
    blocked,
  ],
  ['a blocked account', () => refusal('Seu acesso foi bloqueado'), blocked],
  ['a failing service', () => ({ status: 500 }), unknown],
  ['an answer without a session', () => ({ data: { SSO_OAUTH_createToken: null } }), unknown],
  [
    'no connection',
    () => {
      throw new TypeError('Failed to fetch');
    },
    {
      outcome: 'unknown',
      message: 'Ooops, erro de conexão! Verifique sua conexão com a internet.',
    },
  ],
])('gives the outcome of %s', async (_case, answer, outcome) => {
  answerOperations(answer);
  expect(await checkPassword('123')).toEqual(outcome);
  expect(await getItem('token')).toBe('old');
});
