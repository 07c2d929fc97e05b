import { password } from '../sandbox/data/people';
import type { AppPage } from './AppPage';
import type { SandboxControl } from './SandboxControl';
import { openSignIn, signIn } from './signIn';

/** From the home to the cards, past the identity check. */
export async function openMyCards(app: AppPage): Promise<void> {
  await app.press('Mais opções.');
  await app.press(/^Meus Cartões/);
  await passIdentityCheck(app);
}

export async function passIdentityCheck(app: AppPage): Promise<void> {
  await app.fill('Senha do aplicativo', password);
  await app.press('Próximo');
}

/** Signs in by a push message that leads to the old interface's home. */
export async function openOldHome(
  { app, sandbox }: { app: AppPage; sandbox: SandboxControl },
  login = 'ana.moreira@example.com',
): Promise<void> {
  const message = { notification: { title: 'Olá' }, data: { screen: 'home/main' } };
  await sandbox.control('push', { when: 'opens', message });
  await openSignIn(app);
  await signIn(app, login);
  await app.sees('Rede credenciada');
}
