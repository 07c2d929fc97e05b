import type { AppPage, Name } from './AppPage';
import type { SandboxControl } from './SandboxControl';

/** By Android's back key. An iPhone has none: there one presses what the screen offers instead. */
export async function goBack(
  { app, sandbox }: { app: AppPage; sandbox: SandboxControl },
  instead: Name = /^voltar$/i,
): Promise<void> {
  if (app.place === 'ios') await app.press(instead);
  else await sandbox.control('device', { press: 'back' });
}
