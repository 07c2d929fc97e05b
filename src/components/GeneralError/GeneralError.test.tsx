/*
 * Presses the retry button of a rendered error screen and follows the count of retries through
 * storage, the lock and the way back. The clock is faked, so the minute of the lock passes at
 * once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SnackBarProvider } from '@/components/SnackBar';
import { getItem, removeItem, setItem } from '@/services/storage';
import { GeneralError, type GeneralErrorProps } from './GeneralError';

const show = (props: GeneralErrorProps) =>
  render(
    <SnackBarProvider>
      <GeneralError {...props} />
    </SnackBarProvider>,
  );

const press = (label: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(label));
    // Lets the pending storage calls finish, since the count is read before `onRetry` is called.
    await jest.advanceTimersByTimeAsync(0);
  });

// The count is kept in storage, not in the component, so one test's retries would otherwise add to
// the next one's.
beforeEach(async () => {
  jest.useFakeTimers();
  await removeItem('attemptsFailed');
});

test('the fourth retry locks the button for a minute', async () => {
  const onRetry = jest.fn();
  await setItem('statement-data', '{}');
  show({ onRetry });
  for (let attempt = 1; attempt <= 3; attempt++) await press('Tentar Novamente');
  expect(await getItem('statement-data')).toBeNull();
  expect(screen.queryByText('Aguarde alguns minutos')).toBeNull();

  // 3 + 1 = 4 is above the limit of 3. Without `goBackTo`, `onRetry` is still called while the
  // button locks.
  await press('Tentar Novamente');
  expect(onRetry.mock.calls).toEqual([[1], [2], [3], [4]]);
  expect(
    screen.getByText(
      'Você atingiu o seu limite de tentativas. Por favor, tente novamente mais tarde.',
    ),
  ).toBeTruthy();
  await press('Aguarde alguns minutos');
  expect(onRetry).toHaveBeenCalledTimes(4);

  // The timer of the lock stores 0, so the next retry is number 1 again.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await press('Tentar Novamente');
  expect(onRetry).toHaveBeenLastCalledWith(1);
});

test('at the limit a screen with a way back leaves through it', async () => {
  const order: string[] = [];
  const onRetry = jest.fn();
  await setItem('attemptsFailed', '{"quantity":3}');
  show({
    onRetry,
    callBackWhenGoBack: () => order.push('before'),
    goBackTo: () => order.push('back'),
  });
  await press('Tentar Novamente');
  expect(order).toEqual(['before', 'back']);
  expect(onRetry).not.toHaveBeenCalled();
});

// The first can't be parsed, reading `quantity` of null throws, and the last two hold no number.
// Each is read as 0.
test.each(['{', 'null', '{"quantity":"many"}', '[]'])(
  'the counter %s counts as absent',
  async (stored) => {
    const onRetry = jest.fn();
    await setItem('attemptsFailed', stored);
    show({ onRetry });
    await press('Tentar Novamente');
    expect(onRetry).toHaveBeenCalledWith(1);
  },
);
