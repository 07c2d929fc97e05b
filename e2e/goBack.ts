import type { AppPage, Name } from './AppPage';
import type { SandboxControl } from './SandboxControl';

/** Goes back by Android's back key. iPhones have no back key, so the given control is pressed there. */
export async function goBack(
  { app, sandbox }: { app: AppPage; sandbox: SandboxControl },
  instead: Name = /^voltar$/i,
): Promise<void> {
  if (app.place === 'ios') await app.press(instead);
  else await sandbox.control('device', { press: 'back' });
}
