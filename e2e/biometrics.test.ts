import { test } from './harness';
import { openSignIn, signIn, signOut } from './signIn';

const button = 'Entrar com biometria';

test('signs in by the finger, and stays on the form without one', async ({ app, sandbox }) => {
  await openSignIn(app);
  await signIn(app, 'ana.moreira@example.com');
  await app.sees('Olá, Ana');
  await sandbox.control('device', { biometrics: 'none', stored: { biometryActive: 'true' } });
  await signOut(app, sandbox);

  await app.press(button);
  await sandbox.control('device', { biometrics: 'refuse' });
  await app.press(button);
  await app.canPress(button);
  await app.sees('Acessar conta');

  await sandbox.control('device', { biometrics: 'pass' });
  await app.press(button);
  await app.sees('Olá, Ana');
});

test('asks for the password when the last session cannot be renewed', async ({ app, sandbox }) => {
  await app.open();
  await sandbox.control('device', { stored: { biometryActive: 'true' } });
  await app.press('Entrar');
  await app.sees('Refaça o login utilizando suas credenciais de acesso.');
  await app.control(button).waitFor({ state: 'hidden' });
});
