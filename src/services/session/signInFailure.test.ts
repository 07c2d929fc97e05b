/*
 * Gives `signInFailureOf` one failure of each kind and compares the whole result. The cases cover
 * refusals with a code, refusals with only a text, and failures in which the password was never
 * judged.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { NETWORK_REQUEST_FAILED } from '@/services/graphql';
import { signInFailureOf } from './signInFailure';

/**
 * `text` is what the identity service says, and `message` is the gateway's own error. A case sets
 * the one it is about and leaves the other empty.
 */
const refusal = (text?: string, headers?: object, message = '') =>
  new CombinedGraphQLErrors({
    errors: [{ message, extensions: { response: { headers, body: { 'user error': text } } } }],
  });

/**
 * The result is the same however the blocking shows: by the text, even with code 1, or by code 2
 * together with attempt 2. Code 2 without an attempt number doesn't block.
 */
const blocked = { loginErrorCode: { errorCode: '3', attempt: '3' } };
const wrong = 'Usuário ou senha inválida';
/**
 * Shared by a 401 and an unknown person, so the message doesn't tell whether the account exists.
 */
const hidden = 'Senha ou usuário incorreto';
const fallback = 'Não foi possível realizar o login. Verifique seus dados e tente novamente.';

// `toEqual` treats a missing property like `undefined`. A case without `isUnjudged` therefore also
// checks that the failure isn't marked as unjudged.
test.each([
  ['blocked', refusal('Atenção: Seu acesso foi bloqueado.', { errorcode: '1' }), blocked],
  ['third attempt', refusal(wrong, { errorcode: '2', attempt: '2' }), blocked],
  [
    'first attempt',
    refusal(wrong, { errorcode: '1', attempt: '1' }),
    { error: wrong, loginErrorCode: { errorCode: '1', attempt: '1' } },
  ],
  [
    'second attempt',
    refusal('Outro texto', { errorcode: '2' }),
    { error: 'Outro texto', loginErrorCode: { errorCode: '2', attempt: '' } },
  ],
  [
    'attempt without a text',
    refusal(undefined, { errorcode: '1', attempt: '2' }),
    { error: '', loginErrorCode: { errorCode: '1', attempt: '2' } },
  ],
  [
    'unknown code',
    refusal('Tente mais tarde', { errorcode: '3', attempt: '3' }),
    { error: 'Tente mais tarde', isShown: true, log: 'Tente mais tarde' },
  ],
  [
    'unconfirmed',
    refusal('UNCONFIRMED#ana@example.com#x'),
    { unconfirmedUser: { email: 'ana@example.com' }, log: 'Usuário não confirmado!' },
  ],
  [
    'upstream',
    refusal(undefined, undefined, 'UPSTREAM HTTP Error: 401'),
    { error: hidden, isShown: true, log: 'UPSTREAM HTTP Error: 401' },
  ],
  [
    'identity service down',
    refusal(undefined, undefined, 'Upstream HTTP Error: 503'),
    { error: fallback, isShown: true, isUnjudged: true, log: 'Upstream HTTP Error: 503' },
  ],
  [
    'gateway broken',
    refusal(undefined, undefined, 'Internal server error'),
    { error: fallback, isShown: true, isUnjudged: true, log: 'Internal server error' },
  ],
  [
    'unknown person',
    refusal('Usuário Não Encontrado'),
    { error: hidden, isShown: true, log: 'Usuário Não Encontrado' },
  ],
  [
    'nothing said',
    refusal(),
    {
      error: fallback,
      isShown: true,
      isUnjudged: true,
      log: 'Login error without message. Fallback shown. Code: n/a',
    },
  ],
  [
    'offline',
    new Error(NETWORK_REQUEST_FAILED),
    {
      error: 'Ooops, erro de conexão! Verifique sua conexão com a internet.',
      isShown: true,
      isUnjudged: true,
      log: NETWORK_REQUEST_FAILED,
    },
  ],
  [
    'no answer of the gateway',
    new Error('Received status code 502'),
    { error: fallback, isShown: true, isUnjudged: true, log: 'Received status code 502' },
  ],
])('explains a failed sign-in: %s', (_case, failure, outcome) =>
  expect(signInFailureOf(failure)).toEqual(outcome),
);
