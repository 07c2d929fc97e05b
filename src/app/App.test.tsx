/*
 * Renders the app and expects the sandbox's identity address on screen.
 */
import { render, screen } from '@testing-library/react-native';
import { App } from './App';

test('shows', () => {
  render(<App />);
  expect(screen.getByText('http://sandbox.test/identity/graphql')).toBeTruthy();
});
