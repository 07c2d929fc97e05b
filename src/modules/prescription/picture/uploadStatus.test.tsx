/*
 * Checks the order in which the lists of an upload decide a picture's status, and the time limit
 * of the two-step remove button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RemoveButton } from './RemoveButton';
import { uploadStatusOf } from './uploadStatus';

// The status asked for is that of 'a'. In the last two rows 'b' is still being sent, so they also
// show that a finished or failed picture doesn't count as waiting.
test.each([
  ['nothing is being sent', { sending: '', done: [], fails: [] }, ''],
  ['another one is on its way', { sending: 'b', done: [], fails: [] }, 'AWAITING'],
  ['it is on its way', { sending: 'a', done: [], fails: [] }, 'UPLOADING'],
  ['it has arrived', { sending: 'b', done: ['a'], fails: [] }, 'DONE'],
  ['it has failed', { sending: 'b', done: [], fails: ['a'] }, 'FAIL'],
])('while %s the picture says so', (_, progress, status) => {
  expect(uploadStatusOf('a', progress)).toBe(status);
});

test('only a second press soon after the first removes', () => {
  jest.useFakeTimers();
  const onRemove = jest.fn();
  render(<RemoveButton onRemove={onRemove} />);
  fireEvent.press(screen.getByRole('button', { name: 'Remover' }));
  // Exactly the button's time limit, so its question has expired and the next press counts as a
  // first one again.
  act(() => jest.advanceTimersByTime(3000));
  fireEvent.press(screen.getByRole('button', { name: 'Remover' }));
  expect(onRemove).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Confirma ?' }));
  expect(onRemove).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
