/*
 * Drives the facial check that stands between the sign-in and the home, with the sandbox deciding
 * whether the result comes, fails or cannot be recorded. The tests sign in, start the check with
 * the shared helper or stop at its terms, and then compare what the screen shows with the requests
 * that the sandbox has logged. Sandbox answers must be set before the step that causes the
 * request.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { goThroughFacialCheck } from './facialCheck';
import { browserTest, test } from './harness';
import { openSignIn, signIn, signOut } from './signIn';

async function startCheck(app: AppPage) {
  await app.press('Validar');
  await goThroughFacialCheck(app);
}

test('keeps the home closed until the facial check is recorded', async ({ app, sandbox }) => {
  await openSignIn(app);
  await signIn(app, '70080090036');

  await sandbox.control('answer', { operation: 'UpdateUser', failing: ['updateUser.facematch'] });
  await startCheck(app);
  // Waiting for this text makes sure that the first attempt has reached its recording, so the next
  // 'Validar' starts a second check.
  await app.control('Validando...').waitFor({ state: 'visible' });
  await startCheck(app);
  await app.sees('Validação realizada com sucesso');
  await app.press('Ir para home');
  // One recording failed and one succeeded. The result itself arrived unasked both times, hence no
  // GetLivenessResult.
  assert.equal((await sandbox.requests('UpdateUser')).length, 2);
  assert.equal((await sandbox.requests('GetLivenessResult')).length, 0);

  await signOut(app, sandbox);
  await signIn(app, '70080090036');
  await app.sees('Olá, Gustavo');
  // Still two, one for each check above: the new sign-in reached the home without a third.
  assert.equal((await sandbox.requests('createLiveness')).length, 2);
});

test('asks for the result if the service does not send it', async ({ app, sandbox }) => {
  await sandbox.control('liveness', { by: 'poll' });
  await openSignIn(app);
  await signIn(app, '70080090036');
  await startCheck(app);
  await app.seesInPage('Verificando…');
  await app.press('Fechar');
  // Moves the page's clock ten seconds on, so the app asks for the result without a real wait.
  await app.page.clock.fastForward('00:10');
  await app.sees('Validação realizada com sucesso');
  assert.equal((await sandbox.requests('GetLivenessResult')).length, 1);
});

test('signs the person out after a failed facial check', async ({ app, sandbox }) => {
  await openSignIn(app);
  await signIn(app, '70080090036');
  await app.press('Validar');
  await app.sees('Termos de uso e Política de Privacidade');
  await app.page.getByRole('dialog').getByRole('button', { name: 'Voltar' }).last().click();
  await app.sees('Criar conta');
  // Leaving at the terms ends the attempt before a liveness session is created.
  assert.equal((await sandbox.requests('createLiveness')).length, 0);

  await sandbox.control('liveness', { result: 'failed' });
  await app.press('Entrar');
  await signIn(app, '70080090036');
  await startCheck(app);
  await app.sees('Falha na validação');
  await app.press('Voltar');
  await app.press('Criar conta');
  assert.equal((await sandbox.requests('UpdateUser')).length, 0);
});

test('a facial check ends with its session', async ({ app, sandbox }) => {
  const cpf = '70080090036';
  await sandbox.control('person', { cpf, sessionSeconds: 600 });
  await openSignIn(app);
  await signIn(app, cpf);
  await app.press('Validar');
  await app.sees('Termos de uso e Política de Privacidade');
  // Ten minutes are exactly the 600 seconds that the session was given above.
  await app.page.clock.fastForward('10:00');
  await app.leaveAndReturn();
  await app.sees('Sua sessão expirou');
  await app.press('Acessar novamente');
  await signIn(app, cpf);
  await startCheck(app);
  await app.sees('Validação realizada com sucesso');
});

browserTest(
  'the Tab key reaches the facial check, not the dialog below it',
  'phones have no Tab key',
  async ({ app }) => {
    await openSignIn(app);
    await signIn(app, '70080090036');
    await app.press('Validar');
    await app.sees('Termos de uso e Política de Privacidade');
    await app.tab.keyboard.press('Tab');
    const reached = await app.tab.evaluate(() =>
      document.activeElement?.getAttribute('aria-label'),
    );
    assert.equal(reached, 'Voltar');
  },
);
