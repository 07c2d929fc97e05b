/*
 * Checks two starts that are held up, by a version below the required minimum and by services that
 * do not answer.
 */
import { browserTest, test } from './harness';

test('shows the update in place of an app that is too old', async ({ app, sandbox }) => {
  await sandbox.control('config', { min_app_version: '99.0.0' });
  await app.open();
  await app.sees('Nova versão disponivel');
  await app.control('Entrar').waitFor({ state: 'detached' });
});

browserTest(
  'says that the services are missing, and opens when they have started',
  'only browsers wait for them',
  async ({ app }) => {
    let areRunning = false;
    // The handler reads `areRunning` at each request, so changing the variable is enough to let
    // later requests through.
    await app.tab.route('**/device/events', (route) =>
      areRunning ? route.continue() : route.abort('connectionrefused'),
    );
    await app.open();
    await app.sees('The services don’t answer');
    areRunning = true;
    await app.press('Entrar');
    await app.sees('Acessar conta');
  },
);
