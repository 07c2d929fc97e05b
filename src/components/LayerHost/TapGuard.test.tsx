import { fireEvent, render, screen } from '@testing-library/react-native';
import { holdTaps, TapGuard } from '.';

test('takes the second of two quick taps at the same place, and leaves other touches to lists', () => {
  jest.useFakeTimers();
  render(<TapGuard />);
  const isTaken = (pageX: number, pageY: number) =>
    fireEvent(screen.getByTestId('tapGuard'), 'startShouldSetResponderCapture', {
      nativeEvent: { pageX, pageY },
    });
  expect(isTaken(300, 60)).toBe(false);
  holdTaps();
  expect(isTaken(310, 70)).toBe(true);
  expect(isTaken(200, 500)).toBe(false);
  expect(isTaken(200, 500)).toBe(true);
  jest.advanceTimersByTime(400);
  expect(isTaken(200, 500)).toBe(false);
  jest.useRealTimers();
});
