import type { AppPage } from './AppPage';
import type { SandboxControl } from './SandboxControl';
import { openSignIn, signIn } from './signIn';

/** Opens the app by a push message for the screen, and signs in. */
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
