/*
 * Renders a sheet inside the theme and switches `show` by rerendering, as a caller would. One test
 * checks who decides about closing, the other how often the content is mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { ThemeProvider } from '@/theme';
import { BottomSheet } from './BottomSheet';

test('only asks to be closed: by the backdrop and the cross', () => {
  const onClose = jest.fn();
  const sheet = (show: boolean) => (
    <BottomSheet show={show} onClose={onClose} showCloseHeader>
      <Text>Conteúdo</Text>
    </BottomSheet>
  );
  const view = render(sheet(false), { wrapper: ThemeProvider });
  expect(screen.queryByText('Conteúdo')).toBeNull();

  view.rerender(sheet(true));
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  fireEvent.press(screen.getByLabelText('Fechar'));
  // One call comes from the backdrop and one from the cross; `show` is still true, so the content
  // stays.
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Conteúdo')).toBeTruthy();

  view.rerender(sheet(false));
  expect(screen.queryByText('Conteúdo')).toBeNull();
});

test('a sheet that opens again at once keeps its content', () => {
  jest.useFakeTimers();
  const onMount = jest.fn();
  const sheet = (show: boolean) => (
    <BottomSheet show={show}>
      <Content onMount={onMount} />
    </BottomSheet>
  );
  const view = render(sheet(false), { wrapper: ThemeProvider });
  // The reopening follows the closing at once, within FADE_TIME, so useOpening goes from 0 to 1
  // and the new key creates a second modal.
  for (const show of [true, false, true]) view.rerender(sheet(show));
  act(() => jest.advanceTimersByTime(1000));
  // One mount for each opening.
  expect(onMount).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

const Content = ({ onMount }: { onMount: () => void }) => {
  useEffect(() => onMount(), [onMount]);
  return null;
};
