/*
 * Goes back from an open layer, from a page and from the first page, and expects this to close the
 * layer, return to the page before and leave the app.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { browserTest, test } from './harness';

browserTest(
  "Android's back key closes what is on top",
  'phones have no gallery',
  async ({ app, sandbox }) => {
    await app.open('/gallery#Capture');
    await app.press('Enviar nota fiscal');
    await app.press('Câmera');
    await app.control('Tirar foto').waitFor();
    await sandbox.control('device', { press: 'back' });
    await app.control('Tirar foto').waitFor({ state: 'hidden' });
    await app.sees('Nada ainda');
  },
);

test("Android's back key goes back, and then leaves the app", async ({ app, sandbox }) => {
  await app.open();
  await app.press('Entrar');
  await app.field('Senha do aplicativo').waitFor();
  await goBack({ app, sandbox });
  await app.field('Senha do aplicativo').waitFor({ state: 'hidden' });
  assert.deepEqual(await sandbox.log('left'), []);
  // Leaving the app by going back is not expected of iPhones, so there the test ends after one
  // step.
  if (app.place === 'ios') return;
  await goBack({ app, sandbox });
  await app.page.clock.runFor(200);
  assert.equal((await sandbox.log('left')).length, 1);
});
