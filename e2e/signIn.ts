import { password as everybodysPassword } from '../sandbox/data/people';
import type { AppPage } from './AppPage';
import type { SandboxControl } from './SandboxControl';

/** Starts the app and opens the sign-in. */
export async function openSignIn(app: AppPage): Promise<void> {
  await app.open();
  await app.press('Entrar');
}

/** Signs in on the sign-in screen by an e-mail address or a CPF. */
export async function signIn(
  app: AppPage,
  login: string,
  password = everybodysPassword,
): Promise<void> {
  await app.fill('E-mail ou CPF', login);
  await app.fill('Senha do aplicativo', password);
  await app.press('Entrar');
}

/** Starts the app, signs in by an e-mail address or a CPF, and waits for the home. */
export async function signedIn(app: AppPage, login = 'ana.moreira@example.com'): Promise<void> {
  await openSignIn(app);
  await signIn(app, login);
  await app.sees('Mais');
}

/** Signs out from the home, by Android's back key or by the menu of an iPhone. */
export async function signOut(app: AppPage, sandbox: SandboxControl): Promise<void> {
  if (app.place === 'ios') {
    await app.press('Mais opções.');
    await app.press('Sair');
    await app.press('Confirmar');
    await app.press('Entrar');
  } else {
    await sandbox.control('device', { press: 'back' });
    await app.press('Confirmar');
  }
  await app.sees('Acessar conta');
}
