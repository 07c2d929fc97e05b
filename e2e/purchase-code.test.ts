import assert from 'node:assert/strict';
import { purchaseCode } from '../src/modules/token/purchaseCode';
import { test } from './harness';
import { openOldHome } from './openCards';

test('the purchase code is right without a connection and after the background', async (tools) => {
  const { app, sandbox } = tools;
  await sandbox.control('config', { shortcuts: { active: true } });
  await openOldHome(tools);
  await sandbox.control('device', { online: false });
  await app.press('Token');

  const isRight = async (cardNumber: string) => {
    const now = await app.now();
    await app.page.getByText(purchaseCode(cardNumber, now) ?? 'none', { exact: true }).waitFor();
  };
  await isRight('6371000002010100');
  // Each new code closes the list of people. After that there are 30 seconds to choose a person.
  await app.press('Trocar usuário');
  await app.sees('Selecione o usuário');
  await app.page.clock.fastForward(30_000 - ((await app.now()) % 30_000));
  await app.seesNo('Selecione o usuário');
  await app.press('Trocar usuário');
  await app.press(/^Miguel Moreira Prado/);
  await isRight('6371000002010201');

  // The code has to be right again after the phone has slept, when timers did not run.
  const before = await app.now();
  await app.page.clock.fastForward('05:00');
  assert.ok((await app.now()) - before >= 300_000);
  await isRight('6371000002010201');
});
