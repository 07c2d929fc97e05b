import type { AppPage } from './AppPage';
import { test } from './harness';

test('signs in, greets the person and signs out', async ({ app }) => {
  await signIn(app, '52998224725');
  await app.sees('Ana');
  await app.sees('Pedra Clara Alimentos Ltda.');
  await app.press('Sair');
  await app.sees('Você tem certeza que deseja sair?');
  await app.press('Confirmar');
  await app.sees('Acessar conta');
});

test('tells that the session has expired, and lets the person sign in again', async ({
  app,
  sandbox,
}) => {
  const cpf = '10020030088';
  await sandbox.control('person', { cpf, sessionSeconds: 12 });
  await signIn(app, cpf);
  await app.sees('Aceitar');
  await app.page.waitForTimeout(12_000);
  await app.press('Política de Privacidade');
  await app.sees('Sua sessão expirou');
  await app.press('Acessar novamente');
  await app.sees('Acessar conta');
});

async function signIn(app: AppPage, login: string) {
  await app.open();
  await app.press('Entrar');
  await app.fill('E-mail ou CPF', login);
  await app.fill('Senha do aplicativo', 'Senha123');
  await app.press('Entrar');
}
