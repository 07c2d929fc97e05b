import assert from 'node:assert/strict';
import { test } from './harness';

test("Android's back key closes what is on top, goes back, and then leaves the app", async ({
  app,
  sandbox,
}) => {
  const back = () => sandbox.control('device', { press: 'back' });
  await app.open('/gallery#Capture');
  await app.press('Enviar nota fiscal');
  await app.press('Câmera');
  await app.control('Tirar foto').waitFor();
  await back();
  await app.control('Tirar foto').waitFor({ state: 'hidden' });
  await app.sees('Nada ainda');

  await app.open();
  await app.press('Entrar');
  await app.field('Senha do aplicativo').waitFor();
  await back();
  await app.field('Senha do aplicativo').waitFor({ state: 'hidden' });
  assert.deepEqual(await sandbox.log('left'), []);
  await back();
  await app.page.waitForTimeout(200);
  assert.equal((await sandbox.log('left')).length, 1);
});
