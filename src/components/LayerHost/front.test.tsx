import { act, renderHook } from '@testing-library/react-native';
import { useFreeFront, useInFront } from './front';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('what opens by itself comes one after the other, and not over a sheet', () => {
  const sheet = renderHook(useInFront, { initialProps: true });
  const one = renderHook(useFreeFront, { initialProps: true });
  const other = renderHook(useFreeFront, { initialProps: true });
  const shown = () => [one.result.current, other.result.current];
  wait(1000);
  expect(shown()).toEqual([false, false]);

  sheet.rerender(false);
  expect(shown()).toEqual([false, false]);
  wait(500);
  expect(shown()).toEqual([true, false]);

  one.rerender(false);
  expect(shown()).toEqual([false, false]);
  wait(500);
  expect(shown()).toEqual([false, true]);
});
