/*
 * Runs the same tests against two password fields, so that both keep the same test id, labels and
 * keyboard behaviour. Each test gets a newly rendered form, so a revealed password does not carry
 * over.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Form } from 'react-final-form';
import { FieldPassword as FieldPasswordVorna } from '@/components/FieldText';
import { FieldPassword } from './FieldPassword';

describe.each([
  ['old', <FieldPassword key="old" name="password" label="Senha" />],
  ['new', <FieldPasswordVorna key="new" name="password" customLabel="Senha" />],
])('the password field of the %s interface', (_, field) => {
  beforeEach(() => {
    render(<Form onSubmit={() => undefined} render={() => field} />);
  });

  test('has its test id', () => {
    expect(screen.getByTestId('componentUITextFieldNative')).toBeVisible();
  });

  test('is not corrected by the keyboard while the password can be read', () => {
    // The button has this label only while the text is hidden, so the press also proves the
    // initial state.
    fireEvent.press(screen.getByLabelText('Mostrar senha'));
    expect(screen.getByLabelText('Senha').props).toMatchObject({
      secureTextEntry: false,
      autoCapitalize: 'none',
      autoCorrect: false,
    });
  });
});
