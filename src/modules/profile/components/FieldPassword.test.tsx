import { render, screen } from '@testing-library/react-native';
import { Form } from 'react-final-form';
import { FieldPassword as FieldPasswordVorna } from '@/components/FieldText';
import { FieldPassword } from './FieldPassword';

test.each([
  ['old', <FieldPassword key="old" name="password" label="Senha" />],
  ['new', <FieldPasswordVorna key="new" name="password" customLabel="Senha" />],
])('automation finds the password field of the %s interface', (_, field) => {
  render(<Form onSubmit={() => undefined} render={() => field} />);
  expect(screen.getByTestId('componentUITextFieldNative')).toBeVisible();
});
