/*
 * Tests the form as a user meets it, by typing, leaving fields and pressing the button. `showForm`
 * notes each reported message, success and route in `said`, so that tests can compare their order.
 * The clock is fake and moves only through `wait`, which `send` uses as well. The draft tests also
 * read and write the plain storage under the form's name.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Field } from 'react-final-form';
import { Text } from 'react-native';
import { object, string } from 'yup';
import { TextInputField } from '@/components/TextInputField';
import { getItem, setItem } from '@/services/storage/plain';
import { ThemeProvider } from '@/theme';
import { AsyncFormBase, type AsyncFormProps } from './AsyncFormBase';

type Values = { cpf?: string; name?: string };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The given props are spread last and replace the defaults. A test that passes its own `onSubmit`
 * must not look at the returned mock, which is then not called.
 */
function showForm(props: Partial<AsyncFormProps<Values, unknown>> = {}) {
  const said: string[] = [];
  const say = (text: string) => () => {
    said.push(text);
  };
  // A result of `undefined` counts as a success.
  const onSubmit = jest.fn(async (): Promise<unknown> => undefined);
  const view = render(
    <ThemeProvider>
      <AsyncFormBase<Values, unknown>
        formName="ownerCPF"
        onSubmit={onSubmit}
        clearErrors={say('clear')}
        addOk={say('ok')}
        addValidationError={(text) => said.push(`validation ${text ?? ''}`.trim())}
        addApiError={(status, text) => said.push(`api ${status} ${text}`)}
        onSubmitSuccess={say('success')}
        onSuccessNavigate={(route) => said.push(`to ${route}`)}
        render={({ handleSubmit, submitError }) => (
          <>
            <Field name="cpf">{(field) => <TextInputField label="CPF" {...field} />}</Field>
            <Field name="name">{(field) => <TextInputField label="Nome" {...field} />}</Field>
            <Text onPress={() => handleSubmit()}>Enviar</Text>
            <Text testID="form-error">{submitError}</Text>
          </>
        )}
        {...props}
      />
    </ThemeProvider>,
  );
  return { ...view, said, onSubmit };
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The asynchronous variant also lets promises settle between timers, which submitting and storage
 * need.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const send = async () => {
  fireEvent.press(screen.getByText('Enviar'));
  // The form reports a success 5 ms after the request, so 20 ms cover it.
  await wait(20);
};
const shown = (label: string) => screen.getByLabelText(label).props.value;

test('sends the transformed values, then reports, clears the form and moves on', async () => {
  const { said, onSubmit } = showForm({
    id: '7',
    transformValues: ({ cpf }) => ({ cpf: cpf?.replace(/\D/g, '') }),
    validate: ({ cpf }) => (cpf ? undefined : { cpf: 'Falta' }),
    successRedirect: 'home',
  });
  type('CPF', '123.456');
  fireEvent(screen.getByLabelText('CPF'), 'blur');
  await send();

  expect(onSubmit).toHaveBeenCalledWith({ cpf: '123456' }, '7');
  // The order matters: old messages go before the request, and the route opens last, after the
  // form is cleared.
  expect(said).toEqual(['clear', 'ok', 'success', 'to home']);
  expect(shown('CPF')).toBe('');
  // The cleared field is empty and so breaks the rule again, but it counts as untouched and shows
  // no message.
  expect(screen.queryByText('Falta')).toBeNull();
});

test('validates what was typed since the last blur, and shows the first message of a field', async () => {
  const { onSubmit } = showForm({
    validationSchema: object({
      cpf: string().length(11, 'Curto').matches(/^\d+$/, 'Só números').required('Falta'),
    }),
  });
  type('CPF', '12345678909');
  fireEvent(screen.getByLabelText('CPF'), 'blur');
  await wait(0);
  // No blur follows, so the verdict from the last blur still says valid. Only the extra check
  // before submitting can stop "abc".
  type('CPF', 'abc');
  await send();
  expect(onSubmit).not.toHaveBeenCalled();
  // "abc" breaks both the length and the pattern; the message of the first rule is shown.
  expect(screen.getByText('Curto')).toBeTruthy();

  type('CPF', '12345678909');
  await send();
  // The single call belongs to the second attempt, as the first was held back.
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

const GENERAL = 'Alguma coisa deu errado';
const API = `api 500 ${GENERAL}`;
/**
 * Two messages for one field, of which the form shows the first.
 */
const taken = { message: 'Revise os dados', state: { cpf: ['Já existe', 'Outro'] } };

// Each row gives a title, the request, the reports expected after "clear", the error of the form
// and that of the field, where an empty text means none. A result with its own message is reported
// by that alone; errors at fields give both a validation and an API report.
test.each<[string, () => Promise<unknown>, string[], string, string]>([
  ['a lost connection', () => Promise.reject(new Error('x')), [API], GENERAL, ''],
  [
    'GraphQL errors at fields',
    () => Promise.reject({ graphQLErrors: [taken] }),
    ['validation', API],
    'Revise os dados',
    'Já existe',
  ],
  [
    'a result with a message',
    async () => ({ errors: [{ message: 'Fora do ar' }] }),
    ['validation Fora do ar'],
    'Fora do ar',
    '',
  ],
  [
    'a result with an error that says nothing',
    async () => ({ errors: [{}] }),
    ['validation', API],
    GENERAL,
    '',
  ],
  [
    'a result with errors at fields',
    async () => ({ errors: [{ validationErrors: { cpf: ['Já existe'] } }] }),
    ['validation', API],
    'Por favor, corrige o formulário',
    'Já existe',
  ],
])('keeps the values and reports %s', async (_, onSubmit, reports, formError, fieldError) => {
  const { said } = showForm({ onSubmit });
  type('CPF', '123');
  await send();

  expect(said).toEqual(['clear', ...reports]);
  expect(screen.getByTestId('form-error')).toHaveTextContent(formError);
  if (fieldError) expect(screen.getByText(fieldError)).toBeTruthy();
  expect(shown('CPF')).toBe('123');
});

describe('with a draft', () => {
  // A missing draft reads as `null`, because the fallback is the JSON text "null".
  const stored = async () => JSON.parse((await getItem('ownerCPF')) ?? 'null');

  test('writes once typing pauses and brings the values back', async () => {
    const first = showForm({ saveOnLocalStorage: true });
    await wait(0);
    type('CPF', '12');
    await wait(900);
    type('CPF', '123');
    // Now 1800 ms have passed since the first input but only 900 since the last. Nothing is stored
    // yet, so typing restarts the pause; 200 ms more complete it.
    await wait(900);
    expect(await stored()).toBeNull();
    await wait(200);
    expect(await stored()).toEqual({ cpf: '123' });
    // With the first form gone, the next one can get the value only from storage.
    first.unmount();

    showForm({ saveOnLocalStorage: true });
    await wait(0);
    expect(shown('CPF')).toBe('123');
  });

  test('leaves nothing behind once it is sent, a waiting write included', async () => {
    // The name comes from an earlier draft, to show that sending clears restored values as well as
    // typed ones.
    await setItem('ownerCPF', JSON.stringify({ name: 'Ana' }));
    showForm({ saveOnLocalStorage: true });
    await wait(0);
    type('CPF', '123');
    await send();
    // Far longer than the pause before a write, so a write still waiting when the form was sent
    // would show up here.
    await wait(6000);
    expect(await stored()).toBeNull();
    expect(shown('Nome')).toBe('');
  });
});
