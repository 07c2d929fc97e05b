/*
 * Answers the survey from the new and the old home, and checks that a failed, repeated or
 * abandoned sending ends in the right message. The tests share `answer`, which needs the
 * invitation on the screen and ends with the press on the send button, so each test itself checks
 * what comes of it. The sandbox's logs show what really reached the service.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { goBack } from './goBack';
import { androidTest, test } from './harness';
import { openOldHome } from './openCards';
import { signedIn } from './signIn';

const flavia = 'flavia.campos@example.com';
const refusal = /^Ops.. não foi possível enviar a pesquisa/;

async function answer(app: AppPage): Promise<void> {
  await app.press(/^Responda a nossa Pesquisa/);
  await app.press('9');
  await app.press('Outro. Qual?');
  await app.fill(/^Resposta: Outro/, 'Reembolso de consultas');
  await app.fill(/^Conte em poucas palavras/, 'É rápido e claro.');
  await app.press('Enviar');
}

test('a survey can be sent again after a failure, and a second answer is refused', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, flavia);
  await sandbox.control('answer', { operation: 'NetPromoterScore_answerSurvey', drop: true });
  await answer(app);
  await app.sees(refusal);
  // The message alone would not prove that the dropped answer was left unrecorded.
  assert.equal((await sandbox.log('survey')).length, 0);

  await answer(app);
  await app.sees('Obrigado pela participação!');
  assert.equal((await sandbox.log('survey')).length, 1);
  await app.press('Voltar');
  // Going back leads to the form with its values, so it can be sent again as it is. This time the
  // service already has an answer from this person.
  assert.equal(await app.field(/^Conte em/).inputValue(), 'É rápido e claro.');
  assert.equal(await app.control('9').isChecked(), true);
  await app.press('Enviar');
  await app.sees(refusal);

  const events = await sandbox.log('event');
  // Three sendings give two events: the accepted one and the refused one. The dropped one got no
  // answer.
  const reported = events.filter(({ name }) => name === 'resposta_nps');
  // The app reports one event for each answer of the service.
  assert.equal(reported.length, 2);

  await app.press('Fechar convite para a pesquisa');
  await app.seesNo(/^Responda a nossa/);

  await app.press('Mais opções.');
  await app.press('Sair');
  await app.press('Confirmar');
  await app.control('Entrar').waitFor();
  // After the sign-out, the app must send no more requests for this person.
  const requests = await sandbox.log('request');
  const refused = requests.filter(({ status }) => status === 401);
  assert.deepEqual(refused, []);
});

test('the old home also shows the survey, and the last page leads to the new home', async (tools) => {
  const { app } = tools;
  await openOldHome(tools, flavia);
  await answer(app);
  await app.press('Ir para home');
  await app.sees('Bem-vindo a Tavelmira');
  await app.seesNo(/^Responda a nossa/);
});

androidTest(
  'a person who leaves while the answers are sent still reads that they have arrived',
  'iPhones have no back key',
  async ({ app, sandbox }) => {
    await signedIn(app, flavia);
    // Has to be set before the survey is sent. `asked` then waits until the request has arrived,
    // so the person surely leaves while it is open, and `letGo` answers it only after the home is
    // back.
    const held = await sandbox.hold({ operation: 'NetPromoterScore_answerSurvey' });
    await answer(app);
    await held.asked();
    await goBack({ app, sandbox });
    await app.control('Mais opções.').waitFor();
    await held.letGo();
    await app.sees('Obrigado pela participação!');
  },
);
