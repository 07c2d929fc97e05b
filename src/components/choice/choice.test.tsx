/*
 * Renders check boxes and radio buttons inside the theme, presses them, and checks two things:
 * which event goes to the owner and which line of text appears below. The values of `checked` come
 * from the owner's `input`, so a press without a new render leaves the picture as it was. The
 * tests separate the value that is drawn from the value that the next press will hand on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TheCheckbox } from '@/components/TheCheckbox';
import { TheRadio } from '@/components/TheRadio';
import { ThemeProvider } from '@/theme';

test('a check box hands on the opposite at each press and is drawn as its owner says', () => {
  const onChange = jest.fn();
  render(<TheCheckbox label="Aceito" input={{ checked: false }} onChange={onChange} />, {
    wrapper: ThemeProvider,
  });
  const box = screen.getByRole('checkbox', { name: 'Aceito' });
  fireEvent.press(box);
  fireEvent.press(box);

  // No new render comes between the presses, so the opposite can't be worked out from
  // `input.checked`, which stays false and would give true twice.
  expect(onChange.mock.calls.map(([{ target }]) => target.checked)).toEqual([true, false]);
  expect(box).not.toBeChecked();
});

test('after its form was reset, the first press chooses again', () => {
  const onChange = jest.fn();
  const box = (checked: boolean) => (
    <TheCheckbox label="Aceito" input={{ checked }} onChange={onChange} />
  );
  const view = render(box(false), { wrapper: ThemeProvider });
  const press = () => fireEvent.press(screen.getByRole('checkbox', { name: 'Aceito' }));
  // This press hands on true. The two renders then play the form accepting the choice and being
  // reset. Both are needed: an effect that depends on `checked` runs again when that value
  // changes, and going from false to false would leave the remembered choice at true, so the last
  // press would hand on false.
  press();
  view.rerender(box(true));
  view.rerender(box(false));
  press();
  expect(onChange.mock.calls.map(([{ target }]) => target.checked)).toEqual([true, true]);
});

test('a radio button hands its value to the form, unless it is disabled', () => {
  const onChange = jest.fn();
  const input = { name: 'reason', value: 'lost', onChange };
  const view = render(<TheRadio label="Perdi" input={input} />, { wrapper: ThemeProvider });
  fireEvent.press(screen.getByRole('radio', { name: 'Perdi' }));
  expect(onChange).toHaveBeenCalledWith({
    target: { type: 'radio', name: 'reason', value: 'lost', checked: true },
  });

  // The same `input` is kept, so the count of 1 below shows that the second press added no call.
  view.rerender(<TheRadio label="Perdi" input={input} disabled />);
  fireEvent.press(screen.getByRole('radio', { name: 'Perdi' }));
  expect(onChange).toHaveBeenCalledTimes(1);
});

// Each row holds the field's state, `displayError` and the expected line. Without an error there
// is no line. An untouched field with an error gives the hint, or nothing if `displayError` is
// false. Once the field was touched or sending failed, the error itself appears, even with
// `displayError` false.
test.each([
  [{}, true, null],
  [{ error: 'Falta' }, true, 'Dica'],
  [{ error: 'Falta' }, false, null],
  [{ error: 'Falta', touched: true }, false, 'Falta'],
  [{ submitError: 'Recusado', submitFailed: true }, false, 'Recusado'],
])('with %j and displayError %s the line below says %s', (meta, displayError, line) => {
  render(<TheCheckbox meta={meta} displayError={displayError} helperText="Dica" />, {
    wrapper: ThemeProvider,
  });
  // Looks for all three texts, so that a second line beside the expected one also fails the test.
  // `queryByText` gives null for an absent text, where `getByText` would throw.
  const shown = ['Falta', 'Recusado', 'Dica'].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(line ? [line] : []);
});
