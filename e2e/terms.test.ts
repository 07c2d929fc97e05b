/*
 * Signs in people who still have to accept the terms, and checks the way from the terms to the
 * home. The two tests differ in what a failed acceptance does: in the first it keeps the person on
 * the screen, in the second the home opens anyway. Both count the requests at `receiptPath`, which
 * include those answered with an error.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { openSignIn, signIn } from './signIn';

const receiptPath = '/request/v1/consentreceipts';
const agreement = 'Li e estou de acordo com os Termos de uso e Política de Privacidade.';

test('asks for the terms after sign-in, once', async ({ app, sandbox }) => {
  await openSignIn(app);
  await signIn(app, '10020030088');
  await app.sees('Aceitar');
  await sandbox.control('device', { online: false });
  await app.press('Política de Privacidade');
  await app.sees(/^Não foi possível abrir a página/);
  await sandbox.control('device', { online: true });
  await app.press('Tentar novamente');
  await app.seesInPage('como os dados pessoais são tratados');
  await app.press('Voltar');

  // If the acceptance can't be stored, the person sees an error and can try again.
  await sandbox.control('answer', { path: receiptPath, status: 500 });
  await app.press(agreement);
  // The double press may send one request only. With the repeated attempt below, that makes the
  // two receipts expected at the end; a third would mean that both presses counted.
  await app.pressTwice('Aceitar');
  await app.sees('Houve um erro interno, tente novamente mais tarde!');
  await app.press('Aceitar');
  await app.sees('Olá, Eduardo');

  const receipts = await sandbox.requests(receiptPath);
  const receipt = {
    identifier: 'eduardo.salles@example.com',
    test: true,
    requestInformation: 'sandbox-collection-vorna',
    purposes: [{ Id: 'purpose-terms' }],
  };
  assert.deepEqual(
    receipts.map(({ body }) => body),
    [receipt, receipt],
  );
});

test('asks for the terms on facial recognition where the company uses it', async (tools) => {
  const { app, sandbox } = tools;
  await openSignIn(app);
  await signIn(app, '40050060007');
  await app.press('Termos de uso');
  await app.seesInPage('e do reconhecimento facial');
  // Looks inside the dialog only, so that a button of the same name behind it cannot be meant.
  await app.page.getByRole('dialog').getByRole('button', { name: 'Voltar' }).click();

  // Here the home opens even if the acceptance can't be stored.
  await sandbox.control('answer', { path: receiptPath, status: 500 });
  await app.press(agreement);
  await app.press('Avançar');
  await app.sees('Olá, Fernanda');
  const receipts = await sandbox.requests(receiptPath);
  // The failed acceptance is sent once and not repeated on the way to the home.
  assert.equal(receipts.length, 1);
});
