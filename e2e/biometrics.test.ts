/*
 * Signs in by fingerprint, and checks when the app must ask for the password instead. The tests
 * write `biometryActive` into the phone's storage to turn the setting on, and choose how the next
 * fingerprint check ends. The last one makes sure that one person's session doesn't open for
 * another.
 */
import assert from 'node:assert/strict';
import { goThroughFacialCheck } from './facialCheck';
import { test } from './harness';
import { openSignIn, signedIn, signIn, signOut } from './signIn';

const button = 'Entrar com biometria';

test('signs in by fingerprint, and stays on the form if the fingerprint is refused', async ({
  app,
  sandbox,
}) => {
  await openSignIn(app);
  await signIn(app, 'ana.moreira@example.com');
  await app.sees('Olá, Ana');
  await sandbox.control('device', { biometrics: 'none', stored: { biometryActive: 'true' } });
  await signOut(app, sandbox);

  await app.press(button);
  await sandbox.control('device', { biometrics: 'refuse' });
  await app.press(button);
  // Waits until the refused check is over. The form's title alone could be read while a sign-in is
  // still under way.
  await app.canPress(button);
  await app.sees('Acessar conta');

  await sandbox.control('device', { biometrics: 'pass' });
  await app.press(button);
  await app.sees('Olá, Ana');
});

test('asks for the password when the last session cannot be renewed', async ({ app, sandbox }) => {
  await app.open();
  // Nobody has signed in before, so the setting is on but there is no session to renew.
  await sandbox.control('device', { stored: { biometryActive: 'true' } });
  await app.press('Entrar');
  await app.sees('Refaça o login utilizando suas credenciais de acesso.');
  await app.control(button).waitFor({ state: 'hidden' });
});

test('does not open the last account by itself after another person has set a password', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, 'ana.moreira@example.com');
  // Refused for now, or the fingerprint could bring Ana straight back in after she signs out.
  await sandbox.control('device', { biometrics: 'refuse', stored: { biometryActive: 'true' } });
  await signOut(app, sandbox);
  await app.canPress(button);
  await sandbox.control('device', { biometrics: 'pass' });

  const otavio = '36521478982';
  await app.press('Esqueci a senha');
  await app.fill('Campo para inserir o CPF', otavio);
  await app.press('Botão buscar minha conta');
  await app.press('Botão confirmar identidade');
  await goThroughFacialCheck(app);
  await app.fill('Campo para inserir sua nova senha', 'Nova@Senha1');
  await app.fill('Campo para inserir sua senha novamente', 'Nova@Senha1');
  await app.press('Botão alterar senha');
  await app.press('Botão entrar no app');
  await app.canPress(button);
  // The fingerprint would pass by now, so an app that asked for it by itself would renew Ana's
  // session and leave this request in the log.
  assert.equal((await sandbox.requests('SSO_OAUTH_refreshToken')).length, 0);
  await signIn(app, otavio, 'Nova@Senha1');
  await app.sees('Olá, Otávio');
});
