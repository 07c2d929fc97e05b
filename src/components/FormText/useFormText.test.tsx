/*
 * Sends whole texts, one after another, to a text field that `useFormText` binds to a real form,
 * and checks what it shows at the end. Each text meets the value that the one before it left in
 * the form.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Form } from 'react-final-form';
import { TextInput } from 'react-native';
import { maskCpf } from '@/services/brazil';
import { trimEmail } from '@/services/text';
import { type FormTextOptions, useFormText } from '.';

const Field = (options: FormTextOptions) => {
  const { value, onChange } = useFormText(options).text;
  return <TextInput accessibilityLabel="Campo" value={value} onChangeText={onChange} />;
};

const enter = (mask: FormTextOptions['mask'], ...texts: string[]) => {
  render(<Form onSubmit={() => undefined} render={() => <Field name="field" mask={mask} />} />);
  const field = screen.getByLabelText('Campo');
  for (const text of texts) fireEvent.changeText(field, text);
  return field;
};

test.each([
  ['a digit too many is typed', '111.9444.777-35', '111.444.777-35'],
  ['another number is pasted with a blank', '529.982.247-25 ', '529.982.247-25'],
])('if %s, a full field shows no number that nobody has entered', (_, typed, shown) => {
  // Without the 9 the first text equals the stored number, so that number stays. No single digit
  // explains the second text, so it replaces the number.
  expect(enter(maskCpf, '11144477735', typed)).toHaveDisplayValue(shown);
});

test('an e-mail address can be typed after a blank', () => {
  const field = enter(trimEmail, ' ana@example.c', ' ana@example.co');
  expect(field).toHaveDisplayValue('ana@example.co');
});
