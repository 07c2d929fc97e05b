/*
 * Renders `NumberField` in a real form and checks what it displays for a stored value and after a
 * change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Form } from 'react-final-form';
import { NumberField } from './NumberField';

// Each row holds the name of the case, the stored value, the typed value and the expected display.
// A stored value of 12 digits stays whole although the limit is ten.
test.each([
  ['a stored number is shown whole, as it is sent', '118230456789', '118230456789', '118230456789'],
  ['a digit too many is refused', '1182304567', '11892304567', '1182304567'],
  [
    'the same digits are pasted with the check digit apart',
    '1182304567',
    '118230456-7',
    '118230456',
  ],
  [
    'a longer number that is pasted over the last one is cut',
    '1182304567',
    '987654321098',
    '9876543210',
  ],
])('%s', (_, stored, typed, shown) => {
  // With equal stored and typed values no change is fired, so that row tests the first display
  // alone.
  const form = () => <NumberField name="account" label="Conta" digits={10} />;
  render(<Form initialValues={{ account: stored }} onSubmit={jest.fn()} render={form} />);
  const field = screen.getByLabelText('Conta');
  if (typed !== stored) fireEvent.changeText(field, typed);
  expect(field).toHaveDisplayValue(shown);
});
