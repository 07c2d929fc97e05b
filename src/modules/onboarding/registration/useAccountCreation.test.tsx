/*
 * Checks what `useAccountCreation` sends, gives back and shows, with a faked service behind it.
 * The hard part is an unclear first answer: the account may exist although the request failed, so
 * a later refusal can concern the person's own new account. The tests change the service's answers
 * between tries, and use different addresses because the hook's memory of a request outlasts a
 * test.
 */
import { act, screen } from '@testing-library/react-native';
import { answerOperations } from '../../../../test/gateway';
import { messages, openHook } from '../../../../test/openHook';
import { useAccountCreation } from './useAccountCreation';

const account = {
  name: 'Igor Batista',
  email: 'igor@example.com',
  cpf: '27182818205',
  phoneNumber: '(81) 98701-0008',
};
/**
 * What the service answers after a creation. The handler resolves to its `uuid`.
 */
const user = {
  id: 7,
  uuid: 'u-1',
  email: account.email,
  enrollment: null,
  status: 'UNCONFIRMED',
  name: account.name,
  identity: account.cpf,
  mobileNumber: null,
};
/**
 * Shared by the tests in this module, so those that look at its calls clear it first.
 */
const refuse = jest.fn();
/**
 * `openHook` gives a function, and calling it anew reads the hook's current values, such as
 * `loading`.
 */
const openCreation = () => openHook(() => useAccountCreation(refuse));
/**
 * Both the text of the thrown error and a message on the screen.
 */
const FAILED = 'Houve um problema ao fazer o cadastro';

test('creates an account without sending the mask of the phone number', async () => {
  const sent = answerOperations(() => ({ data: { createProfiledUser: user } }));
  const effects = openCreation();
  expect(await act(() => effects().handleCreateAccount(account))).toBe('u-1');
  // '(81) 98701-0008' becomes '81987010008', and the CPF travels as `identity`.
  expect(sent[0]?.variables).toEqual({
    name: 'Igor Batista',
    email: 'igor@example.com',
    identity: '27182818205',
    phoneNumber: '81987010008',
    kind: 'PERSON',
    profiles: [],
    source: 'app',
  });
  expect(effects().loading).toBe(false);
});

test('finds the new account if its uuid has failed', async () => {
  // The service has created the user but failed at the uuid, so the answer holds data and an error
  // at once.
  const answer = {
    data: { createProfiledUser: { ...user, uuid: null } },
    errors: [{ message: 'Timeout' }],
  };
  // Creation and search share one fake, so the text of the query tells them apart.
  answerOperations(({ query }) => {
    if (!query) return {};
    return /users\(/.test(query) ? foundWith('UNCONFIRMED') : answer;
  });
  const effects = openCreation();
  expect(await act(() => effects().handleCreateAccount(account))).toBe('u-1');
  expect(messages()).toEqual([]);
});

/**
 * The search's answer with one account, in which only the status varies.
 */
const foundWith = (status: string) => {
  const found = { uuid: 'u-1', status, name: '', identity: account.cpf, email: '' };
  return { data: { users: { total: 1, data: [{ ...found, facematch: null }] } } };
};

/**
 * A clear refusal: no account was created by this request.
 */
const IN_USE = { errors: [{ message: 'Identity in use', extensions: { category: 'user' } }] };
/**
 * Unlike a refusal, this leaves open whether the account was created.
 */
const BROKEN = { errors: [{ message: 'Timeout', extensions: { code: 'INTERNAL_SERVER_ERROR' } }] };
const lose = () => {
  throw new TypeError('Failed to fetch');
};

// The columns are the first answer, the CPF's owner, the function giving that answer, the status
// found and the final result. The account counts as the person's own only if the first answer was
// unclear and the status is UNCONFIRMED. After a clear refusal, the same status is refused.
test.each([
  ['a lost answer', 'the new account', lose, 'UNCONFIRMED', 'u-1'],
  ['a failure of the service', 'the new account', () => BROKEN, 'UNCONFIRMED', 'u-1'],
  ['a lost answer', 'an account that the person had before', lose, 'ACTIVE', 'refused'],
  ['a lost answer', 'an account that is blocked', lose, 'BLOCKED', 'refused'],
  ['a refusal', 'an account that was never confirmed', () => IN_USE, 'UNCONFIRMED', 'refused'],
])('after %s the CPF is in use by %s', async (first, _owner, firstAnswer, status, result) => {
  // Both are read at each request, so assigning them changes the service between tries.
  let answer: () => object = firstAnswer;
  let search: () => object = lose;
  answerOperations(({ query }) => {
    // The request for a service token has no query.
    if (!query) return {};
    return /users\(/.test(query) ? search() : answer();
  });
  const effects = openCreation();
  // The address differs in each row, so no row meets an account that another row has asked for.
  const register = () =>
    effects()
      .handleCreateAccount({ ...account, email: `${first}-${status}@example.com` })
      .catch(() => 'refused');
  expect(await act(register)).toBe('refused');
  answer = () => IN_USE;
  // The search for the account fails here, so the app has to search again at the next try.
  expect(await act(register)).toBe('refused');
  search = () => foundWith(status);
  // Forgets the refusals of the first two tries, so the count below concerns the third alone.
  refuse.mockClear();
  expect(await act(register)).toBe(result);
  expect(refuse).toHaveBeenCalledTimes(result === 'refused' ? 1 : 0);
});

/**
 * The service's complaint about a field: the key names the field, the list holds the texts.
 */
const validation = { email: ['has already been taken'] };

// Each row gives the answer, the messages in their order, and what `refuse` receives. The general
// message comes last in each.
test.each([
  [
    'a wrong enrolment number',
    { status: 400, errors: [{ message: 'Matricula inválida' }] },
    ['O número de matrícula informado não confere. Consulte seu RH e tente novamente.', FAILED],
    [],
  ],
  [
    'a person whom the company does not know',
    { status: 400, errors: [{ message: '[validateUserPlugin - Mesh] not found' }] },
    ['Houve um erro ao efetuar o cadastro, entre em contato com o seu RH.', FAILED],
    [],
  ],
  [
    'an address that is taken',
    { errors: [{ message: 'validation', extensions: { validation } }] },
    // The screen itself tells which value another account has.
    [FAILED],
    [{ validation }],
  ],
  [
    'a failure of the service',
    { errors: [{ message: 'boom' }] },
    ['Houve um erro interno, tente novamente mais tarde!', FAILED],
    [],
  ],
  ['an answer without the user', { data: { createProfiledUser: null } }, [FAILED], []],
])('an account is refused for %s', async (_case, answer, shown, refusals) => {
  answerOperations(() => answer);
  refuse.mockClear();
  const effects = openCreation();
  await act(() => expect(effects().handleCreateAccount(account)).rejects.toThrow(FAILED));
  expect(messages()).toEqual(shown);
  // `flat` joins the arguments of the calls, so one call gives `[{ validation }]` and no call
  // gives an empty list.
  expect(refuse.mock.calls.flat()).toEqual(refusals);
  expect(effects().loading).toBe(false);
});

test('a refusal is also shown after the person has left the screen', async () => {
  refuse.mockClear();
  // Does nothing until the request has gone out; then it delivers the refusal.
  let arrive = () => {};
  answerOperations(
    () =>
      new Promise((resolve) => {
        const refusal = { message: 'validation', extensions: { validation } };
        arrive = () => resolve({ errors: [refusal] });
      }),
  );
  const creation = openCreation()()
    // Another account, because the app would first look for the one that the test before has asked for.
    .handleCreateAccount({ ...account, email: 'beatriz@example.com' })
    .catch(() => undefined);
  // Lets the request start, so that `arrive` is set. Otherwise the call below would do nothing and
  // the creation would never settle.
  await act(async () => undefined);
  // Comes before the answer, so the hook has to report the refusal without a mounted screen.
  screen.unmount();
  arrive();
  await creation;
  expect(refuse).toHaveBeenCalledWith({ validation });
  expect(messages()).toEqual([FAILED]);
});
