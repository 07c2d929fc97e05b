/*
 * Calls both operations of useConfirmationEmail and checks which screen is shown afterwards and
 * which messages were given. The resend is answered by a replaced global fetch, the change of the
 * address by a prepared answer to the GraphQL operation. Rows that expect 'start' expect that no
 * screen was opened.
 */
import { act, screen } from '@testing-library/react-native';
import { answerOperations } from '../../../../test/gateway';
import { messages, openHook } from '../../../../test/openHook';
import { useConfirmationEmail } from './useConfirmationEmail';

// The client accepts 200 to 399, but only 200 opens the next screen. So 204 ends in silence, while
// 404 throws in the client and ends as a message.
test.each([
  [200, 'onboarding/feedback-unconfirmed-email {"from":"email-unconfirmed"}', []],
  [204, 'start', []],
  [404, 'start', ['Ooops, houve um erro ao disparar a confirmação de e-mail!']],
])('a confirmation that is answered with %i', async (status, next, shown) => {
  globalThis.fetch = jest.fn(async () => new Response(null, { status }));
  const effects = openHook(useConfirmationEmail, 'onboarding/feedback-unconfirmed-email');
  // Two quick taps send a single e-mail.
  await act(async () => {
    const { resendConfirmEmail } = effects();
    // Both calls start before the first has ended, so the second meets the lock
    // 'resend-confirmation'.
    await Promise.all([1, 2].map(() => resendConfirmEmail('a+b@example.com')));
  });
  expect(fetch).toHaveBeenCalledTimes(1);
  // The plus sign has to arrive as %2B, because a bare + in a query is commonly read as a space.
  expect(fetch).toHaveBeenCalledWith(
    expect.stringMatching(/\/email\/resend\?login=a%2Bb%40example\.com$/),
    expect.anything(),
  );
  expect(screen.getByText(next)).toBeTruthy();
  expect(messages()).toEqual(shown);
});

const unchanged = { email: 'old@example.com', pendingEmail: null };

// In the first row the account is there along with an error, so the hook falls back on the new
// address that was typed. In the second there is neither an error nor a pending address, and it
// returns without a word. In the third the account is null, so the error is thrown and ends as the
// message.
test.each([
  [
    'whose pending address has failed',
    unchanged,
    [{ message: 'Timeout' }],
    'onboarding/feedback-unconfirmed-email {"email":"new@example.com"}',
    [],
  ],
  ['without a pending address', unchanged, undefined, 'start', []],
  [
    'that has failed',
    null,
    [{ message: 'Timeout' }],
    'start',
    ['Ooops, não foi possivel alterar seu e-mail, verifique as informações digitadas.'],
  ],
])('a change of the e-mail address %s', async (_, changed, errors, next, shown) => {
  answerOperations(() => ({ data: { changeUnconfirmedEmail: changed }, errors }));
  const effects = openHook(useConfirmationEmail, 'onboarding/feedback-unconfirmed-email');
  const values = { oldEmail: 'old@example.com', newEmail: 'new@example.com', password: 'Senha123' };
  await act(() => effects().changeUnconfirmedEmail({ values }));
  expect(screen.getByText(next)).toBeTruthy();
  expect(messages()).toEqual(shown);
});
