import { test } from './harness';

test('gives way to the update when it is too old', async ({ app, sandbox }) => {
  await sandbox.control('config', { min_app_version: '99.0.0' });
  await app.open();
  await app.sees('Nova versão disponivel');
  await app.control('Entrar').waitFor({ state: 'detached' });
});
