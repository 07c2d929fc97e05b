import { test } from './harness';
import { openSignIn, signIn } from './signIn';

test('tells that the session has expired, and lets the person sign in again', async ({
  app,
  sandbox,
}) => {
  const cpf = '10020030088';
  await sandbox.control('person', { cpf, sessionSeconds: 600 });
  await openSignIn(app);
  await signIn(app, cpf);
  await app.sees('Aceitar');
  await app.page.clock.fastForward('10:00');
  await app.press('Política de Privacidade');
  await app.sees('Sua sessão expirou');
  await app.press('Acessar novamente');
  await app.sees('Acessar conta');
});
