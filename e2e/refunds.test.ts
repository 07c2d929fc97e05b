/*
 * Sends complete refund requests and checks both what the person sees and what the gateway
 * receives. The shared steps fill in a request, the sandbox fails or holds single operations, and
 * requests() returns the variables of each request sent. A submission has several stages:
 * documents are uploaded first, then the request is sent, then the addresses of the pictures are
 * registered. The later tests break each stage in turn, to show that a repetition continues from
 * there and that an accepted request is not sent again.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { androidTest, test } from './harness';
import {
  addProduct,
  closePurchase,
  dayBefore,
  describePrescription,
  fillIn,
  fillInPurchase,
  giveReasonAndReceipt,
  openRefunds,
  startRefund,
} from './refundSteps';
import type { SandboxControl } from './SandboxControl';
import { signedIn } from './signIn';

const beatriz = 'beatriz.lacerda@example.com';

test('a holder asks for a refund by QR code, gives a bank account, and finds the request listed', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await openRefunds(app);
  await startRefund(app, /Ana/);
  await fillIn(app, sandbox);

  await app.press('Pedir Reembolso');
  // The stored bank account has no check digit.
  await app.sees('Digito da conta é um campo obrigatório');
  // The blank before the CPF and the dots in the account number are typed on purpose. The request
  // must contain 529.982.247-25 without the blank, and 118230456 without dots.
  await app.fill('CPF*', ' 529.982.247-25');
  await app.fill('Conta', '118.230.456');
  await app.fill('Dígito', '7');
  await app.press(/^Banco/);
  await app.press('104 - Caixa Popular');
  await app.press('Continuar');
  await app.press('Pedir Reembolso');
  await app.sees('Pedido enviado com sucesso!');
  await goBack({ app, sandbox }, /^ok, entendi$/i);
  // The amount is the one product that fillIn adds for 875 cents.
  await app.sees('Valor R$\u00a08,75');

  const [sent] = await requests(sandbox);
  assert.equal(sent.cardNumber, '6371000002010100');
  // The timestamp and the purchase date depend on the day of the run, so they are taken out,
  // together with the prescriptions, before the rest is compared as a whole.
  const { requestTimestamp, purchaseDate, prescriptions, ...request } = sent.request;
  // The city and the receipt's document are compared with themselves, so they only have to be
  // present. The entry 12 is what remains of the typed 000.000.012.
  assert.deepEqual(request, {
    paymentAccount: {
      document: { code: '529.982.247-25', type: 'CPF' },
      name: 'Ana Beatriz Moreira',
      bankCode: '104',
      agency: { code: '0429', digit: '3' },
      account: { code: '118230456', digit: '7', type: 'CHECKING_ACCOUNT' },
    },
    beneficiary: '201011',
    establishment: {
      id: '3107',
      name: 'DROGARIA VIDA BOA',
      neighborhood: 'CENTRO',
      phone: '',
      validated: true,
      document: '65162565000110',
      city: request.establishment.city,
    },
    receipt: { entry: '12', document: request.receipt.document },
    source: 'MOBILE_APP',
    reason: '13',
  });
  // The corrected account is also stored, under the id of the existing one. Without such a request
  // the next line throws, because there is no bankAccount to read.
  const [update] = await sandbox.requests('Refund_updatePaymentAccount');
  assert.equal(Object(update?.variables).bankAccount.id, '8801');
});

test("asks for a dependent's refund with an unknown pharmacy and several products and prescriptions", async ({
  app,
  sandbox,
}) => {
  await signedIn(app, beatriz);
  await openRefunds(app);
  await app.sees(/^Previsão de pagamento/);
  await startRefund(app, /Lucas/);
  await giveReasonAndReceipt(app, sandbox);

  await app.press('Dados da farmácia e produtos');
  await app.press('Preencher manualmente');
  await app.fill('CNPJ', ' 58.193.046/0001-54');
  await app.fill('Data da Compra', dayBefore(9));
  await app.fill('Número do Cupom', '77');
  await app.press('Continuar');
  await app.sees('Oops! Farmácia não cadastrada, passando para o modo manual.');
  await app.fill('Nome da farmácia/clínica/hospital', 'Botica da Ilha');
  await app.press(/selecione o estado/);
  await app.press('Bahia');
  await app.press(/Selecione a cidade/);
  await app.press('Ilhéus');
  await app.fill('Bairro', 'Pontal');
  await app.press('Continuar');
  await app.sees('Botica Da Ilha');
  await app.press('Continuar');

  await addProduct(app, 'Dipirela', '1234');
  await addProduct(app, 'Amoxibrisa', '4210');
  await addProduct(app, 'Dipirela', '999');
  // Positions count from 0, so this removes the third product, the second Dipirela for 9,99. The
  // first one for 12,34 has to stay.
  await app.page.getByRole('button', { name: 'Excluir item' }).nth(2).click();
  await app.press('Sim, excluir.');
  await app.seesNo('R$\u00a09,99');
  await addProduct(app, 'Enaluna', '3000');
  await closePurchase(app);

  await app.press('Fotos da receita');
  await app.press('Imagem da Galeria');
  await describePrescription(app, 0);
  await app.press('Adicionar outra');
  await app.press('Imagem da Galeria');
  // Position 0 is now Amoxibrisa, because a product that is linked to a prescription is no longer
  // offered. Enaluna stays without one, which does not prevent sending.
  await describePrescription(app, 0);
  await app.sees('Receitas prontas para enviar');
  await app.press('Continuar');
  await app.press('Pedir Reembolso');
  await app.press('OK, ENTENDI');
  // 12,34 + 42,10 + 30,00 = 84,44, so the removed 9,99 is not counted.
  await app.sees('Valor R$\u00a084,44');

  const [{ cardNumber, request }] = await requests(sandbox);
  assert.deepEqual([cardNumber, request.beneficiary], ['6371000002410100', '241021']);
  assert.equal(request.paymentAccount, null);
  // An unknown pharmacy is sent without an id, with its name as typed although the screen
  // capitalises it, and with the mask in its CNPJ. A known one is sent with bare digits.
  const { id, name, document, city } = request.establishment;
  assert.deepEqual(
    [id, name, document, city],
    [null, 'Botica da Ilha', '58.193.046/0001-54', '5002'],
  );
  // Reduces each prescription to its flag and the first word and value of its products. The values
  // are numbers, so 42,10 is written as 42.1. The product without a prescription forms an entry of
  // its own, with the flag false.
  assert.deepEqual(
    request.prescriptions.map((one: Prescription) => [
      one.hasPrescription,
      one.products.map(({ name, totalValue }) => `${name.split(' ')[0]} ${totalValue}`),
    ]),
    [
      [true, ['DIPIRELA 12.34']],
      [true, ['AMOXIBRISA 42.1']],
      [false, ['ENALUNA 30']],
    ],
  );
  // The addresses are registered under another card number than the one in the request, so both
  // are checked.
  const [addresses] = await sandbox.requests('Refund_registerUrls');
  const { card, prescriptionsUrls, purchaseUrls } = Object(addresses?.variables).request;
  assert.equal(card, '6371000002410201');
  // The three pictures have the same name, but need different addresses.
  assert.equal(new Set([...prescriptionsUrls, ...purchaseUrls]).size, 3);
});

androidTest(
  'a failed request goes on where it stopped, and is never sent twice',
  'iPhones have no back key',
  async ({ app, sandbox }) => {
    await signedIn(app, beatriz);
    await openRefunds(app);
    await startRefund(app, /Beatriz/);
    await fillIn(app, sandbox);

    // Makes the next request of one operation fail. The failure is used up by it, so the next
    // attempt gets past that stage.
    const fail = (operation: string) => sandbox.control('answer', { operation, status: 500 });
    await fail('Refund_addDocument');
    await app.press('Pedir Reembolso');
    await app.sees('Algo deu errado!');
    assert.equal((await requests(sandbox)).length, 0);
    // An answer without an id counts as a failure.
    const data = { Refund_requestRefund: null };
    await sandbox.control('answer', { operation: 'Refund_requestRefund', data });
    await app.press('TENTAR NOVAMENTE');
    // The button is already on the screen from the failure before. Waiting for the request first
    // makes sure that the next line sees the result of this attempt.
    await sandbox.asked('Refund_requestRefund', 1);
    await app.sees('TENTAR NOVAMENTE');
    await fail('Refund_registerUrls');
    await app.press('TENTAR NOVAMENTE');
    await sandbox.asked('Refund_registerUrls', 1);
    await app.sees('TENTAR NOVAMENTE');

    // The request has been accepted, so its steps can no longer be changed.
    await goBack({ app, sandbox });
    await app.sees('Fotos receita');
    assert.ok(await app.control(/^Estava sem o cartão/).isDisabled());
    // Holding the answer keeps the app in the middle of sending, so the back key can be pressed
    // there. It must not stop the submission, which succeeds once the answer is let go.
    const held = await sandbox.hold({ operation: 'Refund_registerUrls' });
    await app.press('Pedir Reembolso');
    await app.hears('Enviando');
    await goBack({ app, sandbox });
    await held.letGo();
    await app.sees('Pedido enviado com sucesso!');
    // One request got the empty answer and one was accepted. The last attempt only registered the
    // addresses, so there is no third.
    assert.equal((await requests(sandbox)).length, 2);
    const events = await sandbox.log('event');
    const names = events
      .map(({ name }) => String(name))
      .filter((name) => /^handleRefund/.test(name));
    assert.deepEqual(names, [
      'handleRefundFailSendDocument',
      'handleRefundFailSendRefund',
      'handleRefundFailSendRefund',
    ]);
  },
);

test('a request whose answer is lost counts as sent, also if the app was ended', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, beatriz);
  await openRefunds(app);
  await startRefund(app, /Beatriz/);
  await giveReasonAndReceipt(app, sandbox);
  // Signing in anew starts the app again. The attached receipt must still be there, so only the
  // last two steps are filled in.
  await signedIn(app, beatriz);
  await openRefunds(app);
  await startRefund(app, /Beatriz/);
  await app.sees('Anexado');
  await fillInPurchase(app, sandbox);

  // Returns once the request has reached the gateway but has no answer. The hold must be set
  // before the press, or the answer could come first.
  const send = async () => {
    const held = await sandbox.hold({ operation: 'Refund_requestRefund' });
    await app.press('Pedir Reembolso');
    await held.asked();
    return held;
  };
  await send();
  // The first answer is never let go. Moving the page's clock by 31 seconds ends the app's waiting
  // without a real delay, and the request then counts as sent.
  await app.page.clock.runFor(31_000);
  await app.press('OK, ENTENDI');

  await startRefund(app, /Beatriz/);
  await giveReasonAndReceipt(app, sandbox);
  await fillInPurchase(app, sandbox);
  const held = await send();
  await signedIn(app, beatriz);
  await openRefunds(app);
  // The answer is released only after the app has been started again, so the new start has to find
  // out what became of the request.
  await held.letGo();
  await app.sees('Seu pedido anterior foi enviado com sucesso!');
  await sandbox.asked('Refund_registerUrls', 2);
  await startRefund(app, /Beatriz/);
  await app.sees('Motivos');
  assert.equal((await requests(sandbox)).length, 2);
});

type Prescription = {
  hasPrescription: boolean;
  products: { name: string; totalValue: number }[];
};

/** All refund requests that the gateway has received. */
async function requests(sandbox: SandboxControl) {
  const sent = await sandbox.requests('Refund_requestRefund');
  // Object() gives untyped access to the variables, and an empty object if there are none.
  return sent.map(({ variables }) => Object(variables));
}
