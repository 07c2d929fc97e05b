import { test } from './harness';

test('shows the update in place of an app that is too old', async ({ app, sandbox }) => {
  await sandbox.control('config', { min_app_version: '99.0.0' });
  await app.open();
  await app.sees('Nova versão disponivel');
  await app.control('Entrar').waitFor({ state: 'detached' });
});
