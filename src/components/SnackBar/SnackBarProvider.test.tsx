/*
 * Runs the provider with the real queue and fake timers, and checks which bars are drawn as time
 * passes. `Screen` hands the queue's methods to the tests through `status`, which is set anew on
 * each render.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { ScreenModal } from '@/components/LayerHost';
import { type Status, useStatus } from '@/services/status';
import { SnackBarProvider } from './SnackBarProvider';

let status: Status;

const Screen = () => {
  status = useStatus();
  return null;
};

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Lists the labels of the bars, newest first. Waiting bars are included, since they are only
 * transparent, but a message without text draws no bar.
 */
const shown = () =>
  screen.queryAllByTestId('componentUISnackBar').map((bar) => bar.props.accessibilityLabel);

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SnackBarProvider>
      <Screen />
    </SnackBarProvider>,
  );
});

test('messages leave one by one, oldest first, after the last one came', () => {
  act(() => status.addError({ message: 'A' }));
  wait(900);
  act(() => status.addInfo({ message: 'B' }));
  wait(900);
  act(() => status.addWarning({ message: 'C' }));
  expect(shown()).toEqual(['C', 'B', 'A']);

  // Time counts from C, which came at 1800 ms. So A leaves at 6800, B at 11800 and C at 16800.
  wait(4999);
  expect(shown()).toEqual(['C', 'B', 'A']);
  wait(1);
  expect(shown()).toEqual(['C', 'B']);
  wait(5000);
  expect(shown()).toEqual(['C']);
  wait(5000);
  expect(shown()).toEqual([]);
});

test('closing a message makes the others wait anew', () => {
  act(() => status.addError({ message: 'A', isVorna: true }));
  act(() => status.addError({ message: 'B', isVorna: true }));
  wait(4000);
  // The newest bar comes first, so the second button belongs to A.
  const [, oldest] = screen.getAllByLabelText('Fechar alerta');
  if (oldest) fireEvent.press(oldest);
  expect(shown()).toEqual(['B']);
  wait(4999);
  expect(shown()).toEqual(['B']);
  wait(1);
  expect(shown()).toEqual([]);
});

test('a message in place of another has its own time', () => {
  act(() => status.addError({ message: 'A' }));
  wait(4000);
  act(() => {
    status.removeErrors();
    status.addError({ message: 'B' });
  });
  // If B had taken over A's time, it would leave after 1000 ms.
  wait(4999);
  expect(shown()).toEqual(['B']);
  wait(1);
  expect(shown()).toEqual([]);
});

test('a message without text shows nothing but keeps its turn', () => {
  act(() => status.addSuccess({ message: 'A' }));
  act(() => status.addError({}));
  expect(shown()).toEqual(['A']);
  wait(5000);
  act(() => status.addSuccess({ message: 'B' }));
  // The empty message is now the oldest and uses up these 5000 ms. Without its turn, B would be
  // gone here.
  wait(5000);
  expect(shown()).toEqual(['B']);
});

test('an action can be pressed, and its message still leaves', () => {
  const onClick = jest.fn();
  act(() => status.addError({ message: 'A', action: { label: 'Tentar', onClick } }));
  fireEvent.press(screen.getByText('Tentar'));
  expect(onClick).toHaveBeenCalledTimes(1);
  // A bar with an action runs no timer of its own, so it is the queue that removes the message.
  wait(5000);
  expect(shown()).toEqual([]);
});

test('texts for messages that come without one', () => {
  act(() => {
    status.addSuccess();
    status.addInfoBlue({ message: '' });
    status.addApiError();
    status.addConnectionError();
    status.addValidationError([{ message: 'campo' }]);
  });
  // Newest first, so the last two are `addInfoBlue` and `addSuccess`. An empty text is replaced
  // like a missing one.
  expect(shown()).toEqual([
    'Favor revise seu formulário.',
    'Sem conexão de Internet.',
    'Alguma coisa deu errado.',
    'Sucesso!',
    'Sucesso!',
  ]);
  act(() => status.removeErrors());
  expect(shown()).toEqual([]);
});

test('a modal, which covers the rest of the app, shows the messages itself', () => {
  const app = (isOpen: boolean) => (
    <SnackBarProvider>
      <Screen />
      <ScreenModal testID="modal" visible={isOpen} />
    </SnackBarProvider>
  );
  screen.rerender(app(true));
  act(() => status.addError({ message: 'A' }));
  within(screen.getByTestId('modal')).getByTestId('componentUISnackBar');
  // A single entry shows that the provider doesn't draw the bar a second time behind the modal.
  expect(shown()).toEqual(['A']);
  screen.rerender(app(false));
  expect(shown()).toEqual(['A']);
});
