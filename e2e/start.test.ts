import { test } from './harness';

test('opens', async ({ app, sandbox }) => {
  await app.open();
  await app.sees('Em breve por aqui');
  await sandbox.control('device', { online: true });
  await app.press('Voltar');
});
