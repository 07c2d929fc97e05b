/*
 * Lets sessions of 600 seconds run out by moving the page's clock forward by ten minutes, and
 * checks that the next action tells the person so. The first test goes on to the sign-in, and the
 * table adds one test for each step between signing in and the home.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { test } from './harness';
import { openSignIn, signIn } from './signIn';

test('tells that the session has expired, and lets the person sign in again', async ({
  app,
  sandbox,
}) => {
  const cpf = '10020030088';
  await sandbox.control('person', { cpf, sessionSeconds: 600 });
  await openSignIn(app);
  await signIn(app, cpf);
  await app.sees('Aceitar');
  await app.page.clock.fastForward('10:00');
  await app.press('Política de Privacidade');
  await app.sees('Sua sessão expirou');
  await app.press('Acessar novamente');
  await app.sees('Acessar conta');
});

const gateway = '/business/graphql';
const steps: [name: string, cpf: string, act: (app: AppPage) => Promise<void>][] = [
  [
    'accepts the terms',
    '10020030088',
    async (app) => {
      await app.press(/^Li e estou de acordo/);
      await app.press('Aceitar');
    },
  ],
  [
    'chooses a profile',
    '11144477735',
    (app) => app.page.getByText('Rota Serena Transportes').click(),
  ],
];

for (const [name, cpf, act] of steps) {
  test(`whoever ${name} too late only learns that the session has expired`, async ({
    app,
    sandbox,
  }) => {
    await sandbox.control('person', { cpf, sessionSeconds: 600 });
    await openSignIn(app);
    await signIn(app, cpf);
    // Either text may appear, since the CPF decides which step the person reaches.
    await app.sees(/^(Aceitar|Com qual perfil você quer entrar\?)$/);
    // Counted before the session ends. An equal count afterwards proves that the late action sent
    // nothing to the gateway.
    const { length } = await sandbox.requests(gateway);
    await app.page.clock.fastForward('10:00');
    await act(app);
    await app.sees('Sua sessão expirou');
    assert.equal((await sandbox.requests(gateway)).length, length);
  });
}
