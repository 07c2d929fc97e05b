/*
 * Fills in a survey from the score to the press on "Enviar" and compares the logged answers with
 * what was typed. The texts reach the form only after a delay, so the test checks both ends of
 * that: a text still waiting must not return once its tick is removed, and the last words must not
 * be lost when the survey is sent at once.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { satisfaction } from '../../../../sandbox/business/surveys/data';
import { renderSignedIn } from '../../../../test/renderSignedIn';

const type = (label: RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Waits with real timers inside act, so that the delayed writes are drawn before the next
 * expectation.
 */
const late = (ms: number) => act(() => new Promise((done) => setTimeout(done, ms)));

const REASON = /^Conte em poucas palavras/;
const OTHER = /^Resposta: Outro/;

test('texts reach the form late, yet the last words before "Enviar" are sent', async () => {
  const { sandbox, place } = await renderSignedIn('flavia.campos@example.com', {
    name: 'net-promoter-score',
    params: { questions: [satisfaction()] },
  });
  const turnOther = () => fireEvent.press(screen.getByLabelText('Outro. Qual?'));
  const isReady = () => screen.queryByRole('button', { name: 'Enviar', disabled: false }) !== null;

  fireEvent.press(await screen.findByLabelText('9'));
  turnOther();
  type(REASON, 'É rápido');
  type(OTHER, 'Reembolso');
  // The tick is removed before the form gets the text, which must not appear again.
  turnOther();
  expect(screen.queryByLabelText(OTHER)).toBeNull();
  turnOther();
  // The pause has to be longer than the delay of the text fields, otherwise a late "Reembolso"
  // would go unnoticed.
  await late(300);
  expect(screen.getByLabelText(OTHER).props.value).toBe('');
  expect(isReady()).toBe(false);
  type(OTHER, 'Cartões');
  expect(isReady()).toBe(false);
  await late(300);
  expect(isReady()).toBe(true);

  type(REASON, 'É rápido e claro.');
  type(OTHER, 'Cartões e senhas');
  // Without a pause the form still holds "Cartões" and "É rápido", so the press itself has to
  // apply the waiting texts.
  fireEvent.press(screen.getByText('Enviar'));
  await waitFor(() => expect(place().name).toBe('net-promoter-score/complete'));
  const other = { possibleQuestionChoiceID: 'other', value: 'true' };
  expect((await sandbox.log('survey'))[0]?.answers).toEqual(
    expect.arrayContaining([
      { questionID: '2027.1', answers: { value: '9' } },
      { questionID: '2027.2', answers: { ...other, customAnswer: 'Cartões e senhas' } },
      { questionID: '2027.5', answers: { value: 'É rápido e claro.' } },
    ]),
  );
});
