import { password } from '../sandbox/data/people';
import type { AppPage } from './AppPage';
import { openByPush } from './openByPush';
import type { SandboxControl } from './SandboxControl';

/** Opens the cards from the home, and passes the identity check. */
export async function openMyCards(app: AppPage): Promise<void> {
  await app.press('Mais opções.');
  await app.press(/^Meus Cartões/);
  await passIdentityCheck(app);
}

export async function passIdentityCheck(app: AppPage): Promise<void> {
  await app.fill('Senha do aplicativo', password);
  await app.press('Próximo');
}

/** Opens the app by a push message for the old interface's home, and signs in. */
export async function openOldHome(
  tools: { app: AppPage; sandbox: SandboxControl },
  login?: string,
): Promise<void> {
  await openByPush(tools, 'home/main', login);
  await tools.app.sees('Rede credenciada');
}
