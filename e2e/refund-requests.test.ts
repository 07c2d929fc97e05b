/*
 * Checks what a refund request leaves behind when it is abandoned, and how the list and details of
 * earlier requests behave when loading fails. The first test leaves one request by the exit dialog
 * and one by going back, then looks for leftovers as the same and as another person. The second
 * switches the connection and one answer off between presses.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { test } from './harness';
import { giveReasonAndReceipt, openRefunds, startRefund } from './refundSteps';
import { signedIn, signIn, signOut } from './signIn';

const beatriz = 'beatriz.lacerda@example.com';

test('a new request contains nothing of an abandoned one, for the same or another person', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, beatriz);
  await openRefunds(app);
  await startRefund(app, /Lucas/);
  await giveReasonAndReceipt(app, sandbox);
  await app.press('Sair do reembolso');
  await app.press('Ficar');
  await app.press('Sair do reembolso');
  await app.press('Sair');
  await startRefund(app, /Lucas/);
  // A chosen reason takes the place of this label, so seeing it means that the new request has
  // none.
  await app.sees('Motivos');
  // Filled in again, so that the second abandoned request also has values that could leak.
  await giveReasonAndReceipt(app, sandbox);

  // The user leaves the request by the back key, goes to the home and signs out.
  const back = () => goBack({ app, sandbox });
  await back();
  await app.sees('Termos do pedido de reembolso');
  await back();
  await app.sees('Reembolso');
  await back();
  await app.sees('Buscar medicamentos');
  await signOut(app, sandbox);
  await app.hasNoCopies();
  await signIn(app, 'paulo.tavares@example.com');
  await openRefunds(app);
  await app.sees(/Você não tem nenhum/);
  await startRefund(app);
  await app.sees('Motivos');
  // The receipt step can be opened only after a reason is given, so a disabled control proves that
  // no reason was carried over.
  assert.ok(await app.control('Fotos cupom fiscal').isDisabled());
});

test('refused requests show the reason and their documents, and failed loads can be repeated', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await app.press('Ver benefícios.');
  // The connection goes between the two presses that openRefunds makes together, so that loading
  // the list itself fails.
  await sandbox.control('device', { online: false });
  await app.press('Reembolso');
  await app.sees('Não foi possível carregar seus reembolsos');
  await sandbox.control('device', { online: true });
  await app.press('Tentar novamente');
  await app.press('Motivos da reprovação');
  await app.sees('A receita está ilegível');

  // Only the documents' addresses fail: the reason is still shown, and the retry brings the
  // documents.
  await sandbox.control('answer', { operation: 'Refund_readUrls', status: 500 });
  await app.press(/^Processo .* reprovado/);
  await app.sees('A receita enviada não vale para esta compra.');
  await app.press('Tentar novamente');
  await app.press('Receita Médica');
  await app.press('cupom fiscal 1');
  await app.press('Fechar');
  await app.press('Voltar');
  await app.press('Voltar');

  await sandbox.control('device', { online: false });
  await app.press(/^Processo .* aprovado/);
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.sees('Reembolso');
  // The app still has the details that it loaded before.
  await app.press(/^Processo .* reprovado/);
  await app.sees('A receita enviada não vale para esta compra.');
});
