/*
 * Tests `usePasswordRecovery` through `openHook`, with a function in place of the service's
 * answers. The cases cover how an answer turns into the hook's flags and the next screen, what is
 * written to the log, and which account opens when searches overlap. For the overlaps the answers
 * are held back by promises, so that the test decides their order.
 */
import { act, screen } from '@testing-library/react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { answerOperations } from '../../../../test/gateway';
import { openHook } from '../../../../test/openHook';
import { usePasswordRecovery } from './usePasswordRecovery';

/**
 * The code is a number here. The hook compares it as text, so `2` and `'2'` both mean a blocked
 * account.
 */
const blocked = { message: 'x', extensions: { category: { errorCode: 2 } } };

// The second row is an error that counts as a success: its text starts with the words by which the
// hook recognises that an e-mail was sent before.
test.each([
  ['was sent', { data: { sendPasswordRecoveryInstructions: true } }, false, false],
  ['was sent before', { errors: [{ message: 'O usuário com UUID 7 já recebeu' }] }, false, false],
  ['is refused', { errors: [{ message: 'Usuário não encontrado' }] }, true, false],
  ['is refused to a blocked account', { errors: [blocked] }, true, true],
])('a recovery e-mail %s', async (_case, answer, recoverError, isBlockedUser) => {
  answerOperations(() => answer);
  const effects = openHook(usePasswordRecovery, 'onboarding/recover-password-confirm');
  await act(() => effects().handlePasswordRecovery({ user: '7', email: 'a@example.com' }));
  expect(effects()).toMatchObject({ loading: false, recoverError, isBlockedUser });
  // The route's name and its parameters as JSON, which is the text expected on the screen once the
  // hook has navigated.
  const next =
    'onboarding/recover-password-confirm {"user":{"identifier":"7","email":"a@example.com"}}';
  expect(screen.queryByText(next) !== null).toBe(!recoverError);
});

// An answer of `null` without errors still counts as sent, so the log has to show the data itself.
test('the log says what the service has answered to the request for an e-mail', async () => {
  const data = { sendPasswordRecoveryInstructions: null };
  answerOperations(() => ({ data }));
  const effects = openHook(usePasswordRecovery, 'onboarding/recover-password-confirm');
  await act(() => effects().handlePasswordRecovery({ user: '7', email: 'a@example.com' }));
  // Takes the newest report that has a `line`; that line is JSON with the text under `message`.
  const last = simulatedDevice.reports.findLast(({ line }) => line);
  expect(JSON.parse(String(last?.line)).message).toContain(JSON.stringify(data));
});

test('each search for the same CPF ends, and an unknown CPF is an error', async () => {
  answerOperations(() => ({ data: { userDataByIdentity: null } }));
  const effects = openHook(usePasswordRecovery);
  // The second round repeats the same CPF, and must again end with `loading` off and the error
  // set.
  for (const _time of [1, 2]) {
    await act(() =>
      effects().handleRecoverPasswordByCpfWithLoading({ variables: { identity: '7' } }),
    );
    expect(effects()).toMatchObject({ loading: false, recoverError: true });
  }
});

test('after a search for another CPF only the last account opens', async () => {
  const answers = [
    { mobileNumber: null, email: 'first@example.com', userName: 'First', id: '1' },
    { mobileNumber: null, email: 'last@example.com', userName: 'Last', id: '2' },
  ];
  // Holds the function that lets each answer go, under the number that serves as the CPF.
  const release: (() => void)[] = [];
  answerOperations(async ({ variables }) => {
    const place = Number(variables.identity);
    await new Promise<void>((resolve) => {
      release[place] = resolve;
    });
    return { data: { userDataByIdentity: answers[place] } };
  });
  const effects = openHook(usePasswordRecovery, 'onboarding/recover-password-confirm-cpf');
  await act(async () => {
    const lookups = ['0', '1'].map((identity) =>
      effects().handleRecoverPasswordByCpfWithLoading({ variables: { identity } }),
    );
    // Gives both requests time to reach the handler. Until then `release` is empty, the optional
    // calls would do nothing and the lookups would never end.
    await new Promise((resolve) => setTimeout(resolve, 0));
    // The first answer arrives when the second lookup is already the newest, so it must be
    // dropped.
    release[0]?.();
    await lookups[0];
    release[1]?.();
    await lookups[1];
  });
  expect(screen.getByText(/last@example.com/)).toBeTruthy();
  expect(screen.queryByText(/first@example.com/)).toBeNull();
});

test('an account does not open after its search was ended by another CPF', async () => {
  let answer: () => void = () => undefined;
  answerOperations(async () => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    const userDataByIdentity = { mobileNumber: null, email: 'a@b.com', userName: 'A', id: '1' };
    return { data: { userDataByIdentity } };
  });
  const effects = openHook(usePasswordRecovery, 'onboarding/recover-password-confirm-cpf');
  await act(async () => {
    const lookup = effects().handleRecoverPasswordByCpfWithLoading({
      variables: { identity: '7' },
    });
    await new Promise((resolve) => setTimeout(resolve, 0));
    // Ends the search before its answer comes. `loading` must go off through this call, as the
    // overtaken lookup no longer changes it.
    effects().forgetLookup();
    answer();
    await lookup;
  });
  expect(effects().loading).toBe(false);
  expect(screen.queryByText(/a@b.com/)).toBeNull();
});
