/*
 * Mounts useLoginEffects on the first screen of a real native stack, with the app's own GraphQL
 * client, and calls what the hook returns. Answers come from answerOperations or from a replaced
 * fetch. The tests then look at the messages caught by addError, at the hook's flags and at the
 * text of the screen that is shown. The variable `current` carries the hook's latest result from
 * the rendered screen to the tests.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { getClient } from '@/services/graphql';
import { useRoute } from '@/services/navigation';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { answerOperations } from '../../../test/gateway';
import { useLoginEffects } from './useLoginEffects';

const client = getClient();
/**
 * Shared by all the tests, so it has to be cleared before each one; otherwise messages() would
 * still list the earlier messages.
 */
const addError = jest.fn();
const Stack = createNativeStackNavigator();

/**
 * useStatus is called above the context that is provided here, so the other members stay as they
 * were and only addError is exchanged.
 */
const Providers = ({ children }: PropsWithChildren) => (
  <SnackBarContext value={{ ...useStatus(), addError } satisfies Status}>
    <ApolloProvider client={client}>
      <NavigationContainer>{children}</NavigationContainer>
    </ApolloProvider>
  </SnackBarContext>
);

/**
 * Assigned anew at each render of Start, so it holds the flags of the latest render.
 */
let current: ReturnType<typeof useLoginEffects>;

const Start = () => {
  // Start stays mounted beneath a screen that is opened on top, so the flags can still be read
  // after a navigation.
  current = useLoginEffects();
  return <Text>start</Text>;
};

/**
 * Puts the route's name and its params into one text, so a single query checks both the target and
 * what was handed over.
 */
const Next = () => {
  const { name, params } = useRoute();
  return <Text>{`${name} ${JSON.stringify(params)}`}</Text>;
};

/** Opens a screen that uses the hook, and gives what the hook offers at the moment. */
function open() {
  render(
    <Stack.Navigator>
      <Stack.Screen name="start" component={Start} />
      {nextScreens.map((name) => (
        <Stack.Screen key={name} name={name} component={Next} />
      ))}
    </Stack.Navigator>,
    { wrapper: Providers },
  );
  // A function rather than the value: a result that was read before act would keep the flags of
  // the earlier render.
  return () => current;
}

/**
 * Each screen that a test expects to open has to be listed, as the stack can only navigate to
 * names it knows.
 */
const nextScreens = [
  'onboarding/recover-password-confirm',
  'onboarding/recover-password-confirm-cpf',
  'onboarding/feedback-unconfirmed-email',
];

/**
 * Keeps the order of the calls, which the expected lists rely on.
 */
const messages = () => addError.mock.calls.map(([{ message }]) => message);

beforeEach(() => {
  addError.mockClear();
  // Empties the array in place, so that whoever holds a reference to it sees it empty, too.
  simulatedDevice.reports.length = 0;
});

const account = {
  name: 'Igor Batista',
  email: 'igor@example.com',
  cpf: '27182818205',
  phoneNumber: '(81) 98701-0008',
};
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
const FAILED = 'Houve um problema ao fazer o cadastro';

test('two presses create one account', async () => {
  const sent = answerOperations(() => ({ data: { createProfiledUser: user } }));
  const effects = open();
  // Both calls are taken from the same render, before `loading` can have changed for them. That
  // there is only one request can't be owed to a disabled button, and the second caller still gets
  // the uuid of the first.
  const uuids = await act(() =>
    Promise.all([effects().handleCreateAccount(account), effects().handleCreateAccount(account)]),
  );
  expect(uuids).toEqual(['u-1', 'u-1']);
  expect(sent).toHaveLength(1);
  // The phone number loses its signs on the way: '(81) 98701-0008' is sent as '81987010008'. The
  // CPF goes out as `identity`, and kind, profiles and source are added to what the caller gave.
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

const validation = { email: ['has already been taken'] };

// Each row holds the answer, the messages in their order and the createAccountError that remains.
// FAILED comes last in each list and is also the text of the rejection. Only the refusal with
// validation details leaves something in createAccountError.
test.each([
  [
    'a wrong enrolment number',
    { status: 400, errors: [{ message: 'Matricula inválida' }] },
    ['O número de matrícula informado não confere. Consulte seu RH e tente novamente.', FAILED],
    {},
  ],
  [
    'a person whom the company does not know',
    { status: 400, errors: [{ message: '[validateUserPlugin - Mesh] not found' }] },
    ['Houve um erro ao efetuar o cadastro, entre em contato com o seu RH.', FAILED],
    {},
  ],
  [
    'an address that is taken',
    { errors: [{ message: 'validation', extensions: { validation } }] },
    // The screen tells what is taken.
    [FAILED],
    { validation },
  ],
  [
    'a failure of the service',
    { errors: [{ message: 'boom' }] },
    ['Houve um erro interno, tente novamente mais tarde!', FAILED],
    {},
  ],
  ['an answer without the user', { data: { createProfiledUser: null } }, [FAILED], {}],
])('an account is refused for %s', async (_case, answer, shown, createAccountError) => {
  answerOperations(() => answer);
  const effects = open();
  // The rejection is expected inside act, so it is handled there and the state has settled before
  // the flags are read.
  await act(() => expect(effects().handleCreateAccount(account)).rejects.toThrow(FAILED));
  expect(messages()).toEqual(shown);
  expect(effects()).toMatchObject({ loading: false, createAccountError });
});

/**
 * The nested errorCode 2 is what sets isBlockedUser. The other refusal in the table has no such
 * code and sets recoverError alone.
 */
const blocked = { message: 'x', extensions: { category: { errorCode: 2 } } };

// An error saying that the person has already received the e-mail counts as sent: recoverError
// stays false and the next screen opens.
test.each([
  ['was sent', { data: { sendPasswordRecoveryInstructions: true } }, false, false],
  ['was sent before', { errors: [{ message: 'O usuário com UUID 7 já recebeu' }] }, false, false],
  ['is refused', { errors: [{ message: 'Usuário não encontrado' }] }, true, false],
  ['is refused to a blocked account', { errors: [blocked] }, true, true],
])('a recovery e-mail %s', async (_case, answer, recoverError, isBlockedUser) => {
  answerOperations(() => answer);
  const effects = open();
  await act(() => effects().handlePasswordRecovery({ user: '7', email: 'a@example.com' }));
  expect(effects()).toMatchObject({ loading: false, recoverError, isBlockedUser });
  const next =
    'onboarding/recover-password-confirm {"user":{"identifier":"7","email":"a@example.com"}}';
  // queryByText gives null instead of throwing, so one line covers the rows that open the screen
  // and those that don't.
  expect(screen.queryByText(next) !== null).toBe(!recoverError);
});

test('every lookup of the same CPF ends, and an unknown one is an error', async () => {
  answerOperations(() => ({ data: { userDataByIdentity: null } }));
  const effects = open();
  // The second round repeats the same variables and gets an equal answer. Loading has to end then
  // as well, even though the result hasn't changed.
  for (const _time of [1, 2]) {
    await act(() =>
      effects().handleRecoverPasswordByCpfWithLoading({ variables: { identity: '7' } }),
    );
    expect(effects()).toMatchObject({ loading: false, recoverError: true });
  }
});

// Only 200 opens the next screen. 204 is accepted without any sign, and 404 gives the message.
test.each([
  [200, 'onboarding/feedback-unconfirmed-email {"from":"email-unconfirmed"}', []],
  [204, 'start', []],
  [404, 'start', ['Ooops, houve um erro ao disparar a confirmação de e-mail!']],
])('a confirmation that is answered with %i', async (status, next, shown) => {
  globalThis.fetch = jest.fn(async () => new Response(null, { status }));
  const effects = open();
  // Two quick taps send one mail.
  await act(async () => {
    // Taken once, so both taps use the function of the same render.
    const { resendConfirmEmail } = effects();
    await Promise.all([1, 2].map(() => resendConfirmEmail('a+b@example.com')));
  });
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(fetch).toHaveBeenCalledWith(
    expect.stringMatching(/\/email\/resend\?login=a%2Bb%40example\.com$/),
    expect.anything(),
  );
  expect(screen.getByText(next)).toBeTruthy();
  expect(messages()).toEqual(shown);
});
