/*
 * Checks what a person can do with a purchase: rate it, and add its invoice by QR code, by typing
 * the access key, or with the form for services. Every test starts with `openPurchase`, which ends
 * at the details of one purchase. Several tests hold an answer back, leave the details and open
 * them again, to show that a rating or an invoice on its way is neither forgotten nor sent twice.
 * The requests in the sandbox tell what was really sent.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { test } from './harness';
import { signedIn } from './signIn';

/** An access key of the pharmacy where Ana bought something for R$ 31,00. */
const accessKey = '35261265162565000110650010000012341000043210';

/**
 * `\s` also accepts the non-breaking space that currency formats put after the symbol.
 */
const purchase = /Compra em .* no valor de R\$\s31,00/;

/** Opens the purchase from the home. */
async function openPurchase(app: AppPage) {
  await signedIn(app);
  await app.press('Ver benefícios.');
  await app.press(purchase);
  await app.sees('Detalhes da compra');
}

test('a purchase is rated, and the rating stays, also while it is being sent', async ({
  app,
  sandbox,
}) => {
  await openPurchase(app);
  // The rating stays unanswered while the person leaves and returns, so the details must show it
  // before the server has confirmed it.
  const held = await sandbox.hold({ operation: 'Statement_ratePurchase' });
  await app.press('Bom');
  await app.press('Confirmar nota');
  await app.press('Voltar');
  await app.sees('Total gasto no mês');
  await app.press(purchase);
  const rating = app.page.getByRole('radio', { name: 'Bom', checked: true });
  await rating.waitFor();
  await held.letGo();
  await app.settle();
  // Looks a second time after the answer, which must not reset the choice.
  await rating.waitFor();
});

test('the QR code of an invoice is read and added to the purchase, and a wrong code is refused once', async ({
  app,
  sandbox,
}) => {
  await openPurchase(app);
  // Changes the last digit, the check digit, so that the key ends in 43211 instead of 43210. The
  // rest is the same, which leaves only this digit as a reason to refuse the key.
  const wrong = accessKey.replace(/0$/, '1');
  await sandbox.control('device', { code: `https://nfce.example/qrcode?p=${wrong}|2|1|1|AB` });
  await app.press('Enviar nota fiscal');
  await app.sees('QR code inválido');
  // The camera still sees the wrong code here. The message must go away all the same and not come
  // back at every look.
  await app.seesNo('QR code inválido');

  await sandbox.control('device', { code: `https://nfce.example/qrcode?p=${accessKey}|2|1|1|AB` });
  // The shop's CNPJ is part of the access key: its digits 7 to 20 are 65162565000110, shown here
  // with punctuation.
  await app.sees('65.162.565/0001-10');

  // The scanner accepts the same code again only after the camera has stopped seeing it.
  await app.press('Voltar');
  await app.page.clock.runFor(5000);
  // The code has been in view for five more seconds, and the scanner must still be open. That
  // shows that it didn't accept the code again.
  await app.sees(/^Escaneie o QR code/);
  await sandbox.control('device', { code: '' });
  await app.page.clock.runFor(2000);
  await sandbox.control('device', { code: `https://nfce.example/qrcode?p=${accessKey}|2|1|1|AB` });
  await app.sees('65.162.565/0001-10');
  await app.press('CONTINUAR');
  await app.press('OK, ENTENDI');
  await app.sees('Nota fiscal enviada');
  await app.seesNo('Enviar nota fiscal');

  const [sent, ...others] = await sandbox.requests('TIP_saveInvoiceData');
  assert.equal(others.length, 0);
  // The sale date is left out of the comparison by setting it to undefined on both sides. The
  // strict comparison would notice if the property existed on one side only.
  assert.deepEqual(
    { ...Object(sent?.variables), saleDate: undefined },
    {
      storeIdentity: '65162565000110',
      authorizationNumber: 20101100,
      invoiceCode: accessKey,
      saleDate: undefined,
    },
  );

  // The statement also shows the change after it has loaded again.
  await app.press('Voltar');
  await app.sees('Nota fiscal enviada');
});

test('without a camera the invoice can be typed, and is sent once, also if its purchase is opened anew', async ({
  app,
  sandbox,
}) => {
  const type = async () => {
    await app.press('Enviar nota fiscal');
    await app.press('Preencher Manualmente');
    // Puts a blank after every four digits, as in '3526 1265 1625 ', the way people copy the key
    // from paper. The app must send it without blanks.
    await app.fill('Número do Danf-e', accessKey.replace(/(.{4})/g, '$1 '));
  };
  await openPurchase(app);
  // The permission is refused before the scanner opens, so typing is the only way left.
  await sandbox.control('device', { permissions: 'deny' });
  await type();
  const held = await sandbox.hold({ operation: 'TIP_saveInvoiceData' });
  await app.press('CONTINUAR');
  // Leaves the screen only once the request has arrived. Otherwise it might not have been sent
  // yet.
  await held.asked();
  await app.press('Voltar');
  await app.press('Fechar');
  await app.press('Voltar');
  await app.sees('Total gasto no mês');
  await app.settle();

  await app.press(purchase);
  await type();
  // The first answer comes while the same key stands in the new form. 'CONTINUAR' must then lead
  // to success without a second request.
  await held.letGo();
  await app.press('CONTINUAR');
  await app.press('OK, ENTENDI');
  await app.sees('Nota fiscal enviada');
  assert.equal((await sandbox.requests('TIP_saveInvoiceData')).length, 1);
});

test('the invoice of a service has its own form', async ({ app, sandbox }) => {
  await openPurchase(app);
  await app.press('Enviar nota fiscal');
  await app.press('Preencher Manualmente');
  await app.fill('CNPJ', '65.162.565/0001-10');
  await app.fill('Número da Nota Fiscal', '123');
  await app.fill('Código Verificador', 'AB-12');
  // iPhones take the state as typed text, the other places let the person choose it from a list.
  if (app.place === 'ios') await app.fill('UF', 'SP');
  else {
    await app.press('UFs');
    await app.press('SP');
  }
  await app.press('CONTINUAR');
  await app.press('OK, ENTENDI');
  await app.sees('Nota fiscal enviada');

  const [sent] = await sandbox.requests('TIP_saveInvoiceServiceData');
  const { saleDate, ...data } = Object(sent?.variables);
  assert.ok(saleDate);
  // The city was never typed, so the app has to add it itself. The CNPJ was typed with punctuation
  // and must arrive as digits only.
  assert.deepEqual(data, {
    storeIdentity: '65162565000110',
    authorizationNumber: 20101100,
    invoiceCode: '123',
    invoiceAuthProtocol: 'AB-12',
    invoiceCity: 'CAMPINAS',
    invoiceUf: 'SP',
  });
});
