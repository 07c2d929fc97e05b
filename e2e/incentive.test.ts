/*
 * Checks how a person joins the incentive programme and asks for money back, for purchases with
 * the pharmacy benefit or without it. `join` leads from the home to the shortcuts, and `fillIn`
 * goes on from there to a form that is ready to send. The tests then fail, hold or lose answers
 * and count the requests that reached the sandbox, since a purchase must not be sent twice by
 * accident. `fillIn` can be called again whenever the shortcuts are on the screen.
 */
import assert from 'node:assert/strict';
import { Resvg } from '@resvg/resvg-js';
import type { AppPage } from './AppPage';
import { test } from './harness';
import type { SandboxControl } from './SandboxControl';
import { signedIn } from './signIn';

/**
 * Draws a white page with one dark bar and turns it into a PNG data URL. It is made once, when the
 * file loads, and serves as the picture for every document.
 */
const picture = (() => {
  const svg =
    '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800"><rect width="600" height="800" fill="#fff"/><rect x="80" y="120" width="440" height="24" fill="#333"/></svg>';
  return `data:image/png;base64,${new Resvg(svg).render().asPng().toString('base64')}`;
})();

const failed = 'Ocorreu um erro, por favor tente novamente.';

/** Joins the incentive programme. Starts at the home and ends at the shortcuts of the incentive's balance. */
async function join(app: AppPage): Promise<void> {
  await app.press(/Vorna Tivaro/);
  await app.press(/^Li e estou de acordo/);
  await app.press('Quero participar');
  // Waits for the shortcuts, so that callers can press one of them right away.
  await app.sees('Status do Incentivo');
}

test('a person joins the incentive and asks once for each purchase of the pharmacy benefit', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  // The consent fails once. The second press of 'Quero participar' must work without accepting the
  // terms again.
  await sandbox.control('answer', { path: '/request/v1/consentreceipts', status: 500 });
  await app.press(/Vorna Tivaro/);
  await app.press(/^Li e estou de acordo/);
  await app.press('Quero participar');
  await app.sees('Não foi possível participar do Vorna Tivaro. Tente novamente.');
  await app.press('Quero participar');
  await app.press(/^Solicitação de incentivo/);
  await app.press('Solicitar com vezizuder avovarav');
  const purchase = /^Selecionar Compra em DROGARIA SANTA MARGARIDA/;
  await app.press(purchase);

  const operation = 'VornaWallet_requestPharmacyBenefitIncentive';
  await sandbox.control('answer', { operation, status: 500 });
  await app.press('Enviar solicitação');
  await app.sees(failed);
  await app.press('Enviar solicitação');
  await app.sees('Documentos enviados');

  // Two requests are expected: the one answered with status 500 and the one that worked. A third
  // would mean that the app had sent again by itself.
  const [first, second, ...others] = await sandbox.requests('SendIncentivePharmacyData');
  assert.equal(others.length, 0);
  const [incentive] = Object(second?.variables).incentives;
  assert.deepEqual(incentive.dependent, { name: 'Miguel Prado', document: null });
  assert.equal(incentive.prescriptionUrls.length, 1);
  // Each try uploads its own copies.
  assert.notDeepEqual(
    incentive.prescriptionUrls,
    Object(first?.variables).incentives[0].prescriptionUrls,
  );

  await app.press('Fechar');
  await app.press('Status do Incentivo');
  await app.sees('Drogaria Santa Margarida 24 Horas');
  await app.press(/^Solicitação de incentivo/);
  await app.press('Solicitar com vezizuder avovarav');
  // Waits for the list to have content before the purchase is looked for. In a list that is still
  // loading it would be missing for the wrong reason.
  await app.sees('MIGUEL PRADO');
  await app.control(purchase).waitFor({ state: 'hidden' });
});

/** Opens the form for a purchase without the pharmacy benefit and fills it in. Starts at the shortcuts. */
async function fillIn(app: AppPage, sandbox: SandboxControl): Promise<void> {
  // The picture must be set before 'Galeria' is pressed, because that is what the gallery then
  // hands to the app.
  await sandbox.control('device', { picture });
  await app.press(/^Solicitação de incentivo/);
  await app.press('Solicitar via compra avulsa');
  await app.press(/arquivo da receita médica/);
  await app.press('Galeria');
  await app.sees('Receita anexada');
  await app.press(/arquivo da nota fiscal/);
  await app.press('Galeria');
  await app.sees('Nota fiscal anexada');
  await app.fill('Estabelecimento', 'Farmácia da Esquina');
}

test('a purchase without the benefit is sent with two documents', async ({ app, sandbox }) => {
  await signedIn(app);
  await join(app);
  await fillIn(app, sandbox);
  // Removes the prescription and attaches it again, to show that the removed one isn't sent.
  await app.press('Excluir receita médica');
  await app.press('Quero excluir');
  await app.press(/arquivo da receita médica/);
  await app.press('Galeria');
  await app.sees('Receita anexada');

  // The request arrives while the person looks at a document.
  const held = await sandbox.hold({ operation: 'VornaWallet_requestIncentive' });
  await app.press('Enviar');
  await held.asked();
  await app.press('Ver nota fiscal');
  // The answer arrives while the document covers the form. The app must tell the result there, and
  // going back must lead to the final screen and not to the form.
  await held.letGo();
  await app.sees('Sua solicitação de incentivo para Farmácia da Esquina foi enviada para análise.');
  await app.press('Voltar');
  await app.sees('Documentos enviados');

  const [request, ...others] = await sandbox.requests('VornaWallet_requestIncentive');
  assert.equal(others.length, 0);
  const { prescriptionUrls, receiptUrl, merchantName } = Object(request?.variables);
  assert.equal(merchantName, 'Farmácia da Esquina');
  assert.match(receiptUrl, /healthInvoicePhoto/);
  assert.equal(prescriptionUrls.length, 1);
  // Three uploads for two documents: the prescription, the invoice and the prescription that
  // replaced the first one. The request still carries a single prescription.
  assert.equal((await sandbox.log('upload')).length, 3);
  await app.press('Fechar');
  await app.press('Status do Incentivo');
  // The pattern has to match the whole text and ignores case, so a longer sentence that mentions
  // the shop doesn't count.
  await app.sees(/^Farmácia da Esquina$/i);
});

/** The app gives a request up one second later. */
const almostTooLate = 29_000;

test('a receipt is requested once, although its answer is lost or the app is ended', async ({
  app,
  sandbox,
}) => {
  const operation = 'VornaWallet_requestIncentive';
  const requests = async () => (await sandbox.requests(operation)).length;
  await signedIn(app);
  await join(app);
  await fillIn(app, sandbox);

  // The request arrives, but neither its answer nor that of the statement comes back.
  const lost = await sandbox.hold({ operation });
  // Lets the first request for the statement through and drops the answer to the next.
  await sandbox.control('answer', {
    operation: 'VornaWallet_accountStatements',
    skip: 1,
    drop: true,
  });
  await app.press('Enviar');
  await app.hears('Enviando');
  // The request must have arrived before the clock moves, or the test would show a request that
  // was never received. The clock then runs 29 of the 30 seconds, and waiting for the error lets
  // the last one pass.
  await lost.asked();
  await app.page.clock.runFor(almostTooLate);
  await app.sees(failed);
  // The answer is let go only after the app has given up, so it comes too late to help.
  await lost.letGo();
  await app.press('Enviar');
  await app.sees('Documentos enviados');
  // The second press of 'Enviar' leads to success although the count stays at 1: the app has found
  // out that the first request had arrived.
  assert.equal(await requests(), 1);
  await app.press('Fechar');

  /** The phone ends the app while it sends, so the user fills in the form once more. */
  const sendAgain = async () => {
    await fillIn(app, sandbox);
    const unanswered = await sandbox.hold({ operation });
    await app.press('Enviar');
    await unanswered.asked();
    // Signing in anew starts the app again while its request is still unanswered. The answer is
    // released afterwards, so the ended app can't have noted the success.
    await signedIn(app);
    await unanswered.letGo();
    await app.press(/Vorna Tivaro/);
    await fillIn(app, sandbox);
    await app.press('Enviar');
    await app.sees(/^Sua solicitação anterior, para Farmácia da Esquina, já foi enviada/);
  };
  await sendAgain();
  // One request from before and one from `sendAgain`. The form that was filled in after the
  // restart led to the notice and sent nothing.
  assert.equal(await requests(), 2);
  // A person may really have bought twice in the same shop. Pressing 'Enviar' again despite the
  // notice therefore sends, and the count goes from 2 to 3.
  await app.press('Enviar');
  await app.sees('Documentos enviados');
  assert.equal(await requests(), 3);
  await app.press('Fechar');

  await sendAgain();
  await app.press('Fechar');
  await app.sees('Escolha a forma que deseja solicitar seu incentivo:');
  // Closing the notice sends nothing more: 3 requests from before and the one that `sendAgain`
  // held back make 4.
  assert.equal(await requests(), 4);
});

test('a prescription that was sent before can be used for another purchase', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await join(app);
  await app.press(/^Solicitação de incentivo/);
  await app.press('Solicitar com vezizuder avovarav');
  await app.press(/^Ver detalhes\. Compra em FARMÁCIA DO PARQUE/);
  await app.press('Enviar receita');
  await app.press('Receitas enviadas no Vezizuder Avovarav');
  await app.sees('Receita');
  await app.press('Avançar');
  await app.sees('Receita enviada');
  // The old prescription is tied to the purchase by exactly one request.
  assert.equal((await sandbox.requests('Prescription_bindPrescription')).length, 1);
  await app.press('Voltar');
  await app.sees('Últimas transações (60 dias)');
});
