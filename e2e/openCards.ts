import { password } from '../sandbox/data/people';
import type { AppPage } from './AppPage';
import { openByPush } from './openByPush';
import type { SandboxControl } from './SandboxControl';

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
  tools: { app: AppPage; sandbox: SandboxControl },
  login?: string,
): Promise<void> {
  await openByPush(tools, 'home/main', login);
  await tools.app.sees('Rede credenciada');
}
