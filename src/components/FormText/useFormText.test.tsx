import { fireEvent, render, screen } from '@testing-library/react-native';
import { Form } from 'react-final-form';
import { TextInput } from 'react-native';
import { maskCpf } from '@/services/brazil';
import { useFormText } from '.';

const Field = () => {
  const { value, onChange } = useFormText({ name: 'cpf', mask: maskCpf }).text;
  return <TextInput accessibilityLabel="CPF" value={value} onChangeText={onChange} />;
};

test.each([
  ['a digit too many is typed', '111.9444.777-35', '111.444.777-35'],
  ['another number is pasted with a blank', '529.982.247-25 ', '529.982.247-25'],
])('if %s, a full field shows no number that nobody has entered', (_, typed, shown) => {
  render(<Form onSubmit={() => undefined} render={() => <Field />} />);
  const field = screen.getByLabelText('CPF');
  for (const text of ['11144477735', typed]) fireEvent.changeText(field, text);
  expect(field).toHaveDisplayValue(shown);
});
