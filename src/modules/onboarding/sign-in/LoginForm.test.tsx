/*
 * Checks that the hint's colour follows `signError` in a form that stays mounted.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { theme } from '@/theme';
import { LoginForm } from './LoginForm';

test('the hint in the password field is red only while the form says that the password is wrong', async () => {
  // `isUnjudged` is left out and defaults to false, so any error text counts as a wrong password.
  const form = (signError?: string) => (
    <LoginForm signError={signError} handleSignIn={jest.fn()} loading={false} />
  );
  const { neutral, supportDanger } = theme.v2.palette;
  // Looks the field up again on every try, because the props change with each render.
  const hasColor = (color: string) =>
    waitFor(() => {
      const { placeholderTextColor } = screen.getByPlaceholderText('Digite sua senha').props;
      expect(placeholderTextColor).toBe(color);
    });
  render(form('refused'));
  await hasColor(supportDanger[500]);
  // The recovery of the password removes the message.
  screen.rerender(form());
  await hasColor(neutral[600]);
});
