/*
 * Follows a temporary card number through its expiry, a lost connection and an ended session. The
 * sandbox decides how long the next number lasts, so that value is set before the app asks for it.
 * The page's clock then jumps ahead instead of letting the test wait.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { openMyCards } from './openCards';
import { signedIn } from './signIn';

const generate = 'Beneficiary_generateTemporaryCard';
const expired = 'O Cartão expirou se conecte a internet para gerar um novo';

test('a temporary card number is renewed when it expires, and a failure is shown', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, '21843650924');
  await openMyCards(app);
  await sandbox.control('temporary-card', { seconds: 600 });
  await app.press(/^Teresa Sampaio/);
  // The countdown starts at 600 seconds, and looking at the screen lets time pass, so the seconds
  // are left open.
  await app.sees(/^9:\d\d$/);
  const number = app.page.getByText(/^6372( \d{4}){3}$/);
  const first = await number.textContent();

  // The phone sleeps until the card has expired. The next card lasts long enough for the rest of the test.
  await sandbox.control('temporary-card', { seconds: 3600 });
  await app.page.clock.fastForward('10:00');
  // The new number lasts 3600 seconds. The pattern accepts 59:59 down to 40:00, which the old ten
  // minutes could never show.
  await app.sees(/^[45]\d:\d\d$/);
  assert.notEqual(await number.textContent(), first);
  const asked = await sandbox.requests(generate);
  // Opening the card asks for a number without forcing a new one; the renewal after the expiry
  // does force it.
  assert.deepEqual(
    asked.map(({ variables }) => Object(variables).input.refreshTemporaryCardNumber),
    [false, true],
  );

  // Ten hours are 600 minutes, so the three digits expected below prove that the countdown belongs
  // to this number and not to the one before.
  await sandbox.control('temporary-card', { seconds: 36_000 });
  await sandbox.control('device', { online: false });
  await app.page.clock.fastForward('01:00:00');
  await app.sees(expired);
  await app.sees('00:00');
  // The message leaves by itself, while the countdown stays at zero.
  await app.seesNo(expired);
  await sandbox.control('device', { online: true });
  await app.press('Atualizar cartão');
  await app.sees(/^\d{3}:\d\d$/);

  // If the company stops using temporary numbers, the card's own number counts.
  const parameters = { UtilizaCartaoTemporario: null };
  await sandbox.control('person', { cpf: '21843650924', parameters });
  await app.press('Voltar');
  await app.press('Voltar');
  await openMyCards(app);
  await app.press(/^Teresa Sampaio/);
  await app.sees(/^6371( \d{4}){3}$/);
});

test('a new card number after hours of sleep needs a new sign-in', async ({ app, sandbox }) => {
  await sandbox.control('person', { cpf: '21843650924', sessionSeconds: 900 });
  await signedIn(app, '21843650924');
  await openMyCards(app);
  await app.press(/^Teresa Sampaio/);
  await app.sees(/^6372( \d{4}){3}$/);
  // Set after the first number has been shown, so the refusal meets the renewal. Eight hours
  // outlast the session of 900 seconds.
  await sandbox.control('answer', { operation: generate, status: 401 });
  await app.page.clock.fastForward('08:00:00');
  await app.sees('Sua sessão expirou');
  await app.seesNo(expired);
});
