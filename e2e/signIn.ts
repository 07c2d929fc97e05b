import { password as everybodysPassword } from '../sandbox/data/people';
import type { AppPage } from './AppPage';
import type { SandboxControl } from './SandboxControl';

/** Starts the app and opens the sign-in. */
export async function openSignIn(app: AppPage): Promise<void> {
  await app.open();
  await app.press('Entrar');
}

/** On the sign-in screen, by e-mail or CPF. */
export async function signIn(
  app: AppPage,
  login: string,
  password = everybodysPassword,
): Promise<void> {
  await app.fill('E-mail ou CPF', login);
  await app.fill('Senha do aplicativo', password);
  await app.press('Entrar');
}

/** Starts the app and leads to the home, by e-mail or CPF. */
export async function signedIn(app: AppPage, login = 'ana.moreira@example.com'): Promise<void> {
  await openSignIn(app);
  await signIn(app, login);
  await app.sees('Mais');
}

/** From the home to the sign-in: by Android's back key, or by the menu where there is none. */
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
