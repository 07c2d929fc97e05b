import assert from 'node:assert/strict';
import { purchaseCode } from '../src/modules/token/purchaseCode';
import { test } from './harness';
import { openOldHome } from './openCards';

/** Each code is right for this long. The test begins with a new one, so that no code changes by itself. */
const CODE_LASTS = 30_000;

test('the purchase code is right without a connection and after the background', async (tools) => {
  const { app, sandbox } = tools;
  await sandbox.control('config', { shortcuts: { active: true } });
  await openOldHome(tools);
  await sandbox.control('device', { online: false });
  await app.press('Token');
  const waitForNewCode = async () =>
    app.page.clock.fastForward(CODE_LASTS - ((await app.now()) % CODE_LASTS));
  await waitForNewCode();

  const isRight = async (cardNumber: string) => {
    const now = await app.now();
    await app.page.getByText(purchaseCode(cardNumber, now) ?? 'none', { exact: true }).waitFor();
  };
  await isRight('6371000002010100');
  await app.press('Trocar usuário');
  await app.sees('Selecione o usuário');
  // Each new code closes the list of people.
  await waitForNewCode();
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
