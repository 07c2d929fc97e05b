/*
 * Tests the search field through the rendered component, with fake timers in place of real
 * waiting. They cover when typed text reaches `onChange`, what the search key and the clear button
 * do, and when a new `value` replaces the text on screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/theme';
import { DebounceSearchInput, type DebounceSearchInputProps } from './DebounceSearchInput';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const field = (props: DebounceSearchInputProps) => (
  <ThemeProvider>
    <DebounceSearchInput label="Buscar" showClearButton {...props} />
  </ThemeProvider>
);
const input = () => screen.getByLabelText('Buscar');
const type = (text: string) => fireEvent.changeText(input(), text);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('hands on the text once typing pauses, and in between while it goes on', () => {
  const onChange = jest.fn();
  render(field({ onChange }));
  for (const text of ['d', 'di', 'dip']) type(text);
  wait(999);
  expect(onChange).not.toHaveBeenCalled();
  wait(1);
  expect(onChange.mock.calls).toEqual([['dip']]);

  // Keys come every 500 ms, so the pause of 1000 ms never happens. The limit of 4000 ms ends while
  // eight letters are typed; the ninth comes just after it and is still waiting.
  for (let letters = 1; letters <= 9; letters++) {
    type('x'.repeat(letters));
    wait(500);
  }
  expect(onChange.mock.calls.slice(1)).toEqual([['x'.repeat(8)]]);
});

test('the search key hands on the text at once, the clear button drops it', () => {
  const onChange = jest.fn();
  const onEnter = jest.fn();
  const onClean = jest.fn();
  render(field({ onChange, onEnter, onClean }));
  type('dipirona');
  fireEvent(input(), 'submitEditing', { nativeEvent: { text: 'dipirona' } });
  expect(onEnter).toHaveBeenCalledWith('dipirona');

  fireEvent.press(screen.getByLabelText('Limpar busca'));
  // Longer than both waiting times, so a search that survived the clearing would show up.
  wait(5000);
  expect(onClean).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
  expect(input().props.value).toBe('');
  expect(screen.queryByLabelText('Limpar busca')).toBeNull();
});

test('shows what is typed at once, and follows its owner', () => {
  const view = render(field({ value: 'dip' }));
  type('dipi');
  expect(input().props.value).toBe('dipi');
  wait(1000);
  type('dipir');
  // `dipi` was handed on a moment ago, so its return is an echo and `dipir` stays. The empty text
  // below is no echo and wins.
  view.rerender(field({ value: 'dipi' }));
  expect(input().props.value).toBe('dipir');
  view.rerender(field({ value: '' }));
  expect(input().props.value).toBe('');
  expect(screen.queryByLabelText('Limpar busca')).toBeNull();
});
