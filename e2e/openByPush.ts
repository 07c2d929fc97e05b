import type { AppPage } from './AppPage';
import type { SandboxControl } from './SandboxControl';
import { openSignIn, signIn } from './signIn';

/** Signs in by a push message that leads to the screen. */
export async function openByPush(
  { app, sandbox }: { app: AppPage; sandbox: SandboxControl },
  screen: string,
  login = 'ana.moreira@example.com',
): Promise<void> {
  const message = { notification: { title: 'Olá' }, data: { screen } };
  await sandbox.control('push', { when: 'opens', message });
  await openSignIn(app);
  await signIn(app, login);
}
