/*
 * Checks that `Root` draws the app at the first state other than background, and keeps it
 * afterwards.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { Root } from './Root';

// Jest lifts this call above the imports; the inner arrow puts off reading `mockApp` until the
// component is drawn.
jest.mock('./App', () => ({ App: () => mockApp() }));
const mockApp = () => <Text>the app</Text>;

test('a start for a push message alone leaves the app to whoever opens it', () => {
  Object.assign(AppState, { currentState: 'background' });
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<Root />);
  const change = (state: AppStateStatus) => act(() => listen.mock.lastCall?.[1](state));

  change('background');
  expect(screen.queryByText('the app')).toBeNull();
  change('active');
  change('background');
  expect(screen.getByText('the app')).toBeTruthy();
});
