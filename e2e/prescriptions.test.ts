/*
 * Tests how prescriptions are attached, sent, kept for a later try, viewed and removed, for a
 * person's card as well as for a purchase. The tests prepare the sandbox's device and answers,
 * press through the app by its visible texts, and often count the logged uploads and requests
 * afterwards. The helpers at the end bring the app to its starting screen and make the files to
 * attach. A fault or a hold has to be set before the press that leads to its request.
 */
import assert from 'node:assert/strict';
import { Resvg } from '@resvg/resvg-js';
import { print } from '../sandbox/business/prescriptions/drawings';
import type { AppPage } from './AppPage';
import { browserTest, test } from './harness';
import { openByPush } from './openByPush';
import type { SandboxControl } from './SandboxControl';
import { signedIn, signIn } from './signIn';

/**
 * Without punctuation, this CPF is the folder of Ana's upload in the first test: 52998224725.
 */
const ana = '529.982.247-25';
const marina = '246.813.579-28';

test('a photo for a dependent is sent in the name of the signed-in person', async ({
  app,
  sandbox,
}) => {
  await sandbox.control('device', { picture: sheet() });
  await signedIn(app);
  await app.press('Ver benefícios.');
  await app.press('Receitas');
  await attach(app, /Miguel/, 'Usar a câmera');
  await app.canPress('Tirar foto');
  assert.equal(await app.control('Anequiçar receita').count(), 0, 'the page behind the camera');
  await app.press('Tirar foto');
  await app.press('Concluir');
  await app.sees('Resumo de envio');
  await app.press('Enviar');
  await app.sees('Receita enviada com sucesso!');

  const [upload] = await sandbox.log('upload');
  // The path holds Ana's CPF and the card that ends in 0100, while the registration below holds
  // Miguel's card, which ends in 0201. Only the registration tells for whom the prescription is.
  assert.match(String(upload?.path), /^\/52998224725\/6371000002010100_prescription_\d+\.jpeg$/);
  const [registration] = await registrations(sandbox);
  assert.equal(registration?.uploadInfo.cardNumber, '6371000002010201');
  // No purchase is involved, so there is nothing to bind the prescription to.
  assert.deepEqual(await sandbox.requests('Prescription_bindPrescription'), []);

  await app.press('Ir para receitas anexadas');
  await app.press('Cartão Vezizuder Avovarav Miguel Moreira Prado');
  // Counting starts at 0, so this waits for a second button. Miguel's card has one prescription at
  // first, and the new one makes two.
  await app.page.getByRole('button', { name: 'Ver receita' }).nth(1).waitFor();
});

browserTest(
  'a prescription is sent from the browser of another device',
  'phones have everything at any address',
  async ({ app, sandbox }) => {
    await sandbox.control('device', { picture: sheet() });
    // Browsers treat this address of the own computer like one in the network.
    await app.open(sandbox.origin.replace('localhost', '0.0.0.0'));
    await app.press('Entrar');
    await signIn(app, 'ana.moreira@example.com');
    await app.press('Ver benefícios.');
    await app.press('Receitas');
    await attach(app, /Miguel/, 'Imagem da Galeria');
    await app.press('Enviar');
    await app.sees('Receita enviada com sucesso!');
  },
);

test('a prescription that could not be added to its purchase is added later without a new upload', async ({
  app,
  sandbox,
}) => {
  await attachToPurchase(app, sandbox);
  // The fault is used up by one request, so the second try below succeeds without a reset. Upload
  // and registration come before the binding and are not disturbed.
  await sandbox.control('answer', { operation: 'Prescription_bindPrescription', status: 500 });
  await app.press('Enviar');
  await app.sees('Erro ao associar a imagem a receita');

  await app.press('Voltar');
  await app.press('Voltar');
  await app.press('Enviar receita');
  await app.press('Continuar');
  await app.press('Enviar');
  await app.press('Ir para receitas anexadas');
  // A sent prescription has a number that begins with 7 and has at least two digits. One that
  // still waits is called 'Receita 1', which this pattern does not match.
  await app.sees(/^Receita 7\d+$/);
  await app.press('Voltar');
  await app.press('Ver Receita');
  await app.press(/^Opções de Receita/);
  await app.press('Excluir');
  await app.press('Quero excluir');
  await app.sees('Nenhuma receita foi encontrada');
  await app.press('Voltar');
  // Once its prescription is deleted, the purchase offers to send one again.
  await app.sees('Enviar receita');
  // One registration but two bindings: the second try repeated just the step that had failed.
  assert.equal((await registrations(sandbox)).length, 1);
  assert.equal((await sandbox.requests('Prescription_bindPrescription')).length, 2);
});

test("a purchase's prescription that was sent without the purchase is added to it later", async ({
  app,
  sandbox,
}) => {
  await attachToPurchase(app, sandbox);
  // Here the upload itself fails, so nothing is registered yet. The waiting prescription is then
  // sent from the general list, outside the purchase.
  await sandbox.control('answer', { path: '/device/storage/*', status: 500 });
  await app.press('Enviar');
  await app.sees('Algumas receitas não foram enviadas');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.press('Receitas');
  await app.press('Continuar');
  await app.press('Enviar');
  await app.press('Ir para receitas anexadas');
  // Nothing waits in the general list any more. The purchase still offers 'Continuar' below,
  // because it has not been told of the prescription.
  await app.seesNo('Continuar');

  await openPurchase(app);
  await app.press('Continuar');
  await app.press('Enviar');
  await app.press('Ir para receitas anexadas');
  await app.sees(/^Receita 7\d+$/);
  // The purchase takes over the registration made from the general list. A second one would mean
  // that the prescription was sent twice.
  assert.equal((await registrations(sandbox)).length, 1);
});

test('a purchase learns of its prescription if its screens were left while it was sent', async ({
  app,
  sandbox,
}) => {
  await attachToPurchase(app, sandbox);
  await app.sees('Resumo de envio');
  // The registration gets no answer until letGo, which leaves time to walk through the screens
  // while the sending is under way.
  const held = await sandbox.hold({ operation: 'Prescription_addPrescription' });
  await app.press('Enviar');
  await app.sees('Enviando sua receita');
  await app.press('Voltar');
  await app.press('Continuar');
  // Coming back shows the sending that already runs, not a summary that could be sent again.
  await app.sees('Enviando sua receita');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.sees('Enviar receita');
  await held.letGo();
  await app.sees('Receita enviada com sucesso!');
  // The button changes from 'Enviar receita' to 'Ver Receita' although the screen that started the
  // sending is closed.
  await app.sees('Ver Receita');
});

test("the success of a purchase's prescription is not told above another one that still waits", async ({
  app,
  sandbox,
}) => {
  await attachToPurchase(app, sandbox);
  const held = await sandbox.hold({ operation: 'Prescription_addPrescription' });
  await app.press('Enviar');
  await app.sees('Enviando sua receita');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.press('Voltar');

  await app.press('Receitas');
  await attach(app, /Ana/, 'Imagem da Galeria');
  // The new picture has to wait until the purchase's prescription is through. Its own summary
  // appears after letGo.
  await app.sees('Enviando sua receita anterior');
  await held.letGo();
  await app.sees('Resumo de envio');
  // Lets late messages arrive first. Otherwise a count of 0 could just mean that the message had
  // not come yet.
  await app.settle();
  assert.equal(await app.page.getByText('Receita enviada com sucesso!').count(), 0);
});

test('a refused picture shows the reason and is not sent, but a PDF beside it is sent', async ({
  app,
  sandbox,
}) => {
  const reasons = ['A data da receita não está legível', 'A assinatura não aparece na foto'];
  await sandbox.control('prescriptions', { reasons });
  await openPrescriptions(app, sandbox, ana);
  await attach(app, /Ana/, 'Imagem da Galeria');
  // The second reason is looked for, so a list that stops after the first one fails the test.
  await app.sees(`• ${reasons[1]}`);
  await app.press('Enviar');
  await app.sees('Não há receita aprovada para enviar.');

  // With an empty list of reasons the next file is approved. The refused picture is not taken away
  // before the PDF is added.
  await sandbox.control('prescriptions', { reasons: [] });
  await app.press('Adicionar outra');
  await app.press('Arquivo PDF');
  await app.sees('Aprovado');
  await app.press('Enviar');
  await app.sees('Receita enviada com sucesso!');
  const uploads = await sandbox.log('upload');
  // One upload for two attached files, and its path ends in .pdf, so the picture was left out.
  assert.equal(uploads.length, 1);
  assert.match(String(uploads[0]?.path), /\.pdf$/);

  const log = JSON.stringify([...(await sandbox.log('request')), ...(await sandbox.log('event'))]);
  // The content of the PDF that openPrescriptions puts on the device begins with this text, so it
  // would turn up in the log if the file were written there.
  assert.ok(!log.includes('JVBERi0'), 'the log holds the content of a prescription');
});

test('a failed upload is kept for the next try, also after a restart, and is sent once', async ({
  app,
  sandbox,
}) => {
  await openPrescriptions(app, sandbox, ana);
  await attach(app, /Ana/, 'Imagem da Galeria');
  await sandbox.control('answer', { path: '/device/storage/*', status: 500 });
  await app.press('Enviar');
  await app.sees('Algumas receitas não foram enviadas');

  // The push starts the app again, so 'Continuar' can appear only if the prescription was kept
  // over the restart.
  await openPrescriptions(app, sandbox, ana, 'prescription/index');
  await app.press('Continuar');
  const held = await sandbox.hold({ operation: 'Prescription_addPrescription' });
  await app.press('Enviar');
  await app.sees('Enviando sua receita');
  await app.press('Voltar');
  // Leaving and coming back during the sending must not start another one. The count of 1 below
  // would otherwise be 2.
  await app.press('Continuar');
  await held.letGo();
  await app.sees('Receita enviada com sucesso!');
  assert.equal((await registrations(sandbox)).length, 1);
  await app.press('Ir para receitas anexadas');
  await app.seesNo('Continuar');
});

test('the next person neither sees nor sends the prescriptions of the last person', async ({
  app,
  sandbox,
}) => {
  await openPrescriptions(app, sandbox, ana);
  await attach(app, /Ana/, 'Imagem da Galeria');
  await app.sees('Receita 1');

  await openPrescriptions(app, sandbox, marina, 'prescription/index');
  await app.sees('Nenhuma receita foi encontrada');
  await app.seesNo('Continuar');
  await app.press('Anequiçar receita');
  await app.press('Entendi');
  await app.press(/Marina/);
  await app.press('Imagem da Galeria');
  await app.sees('Resumo de envio');
  await app.press('Enviar');
  await app.sees('Receita enviada com sucesso!');
  // This is Marina's own prescription. If Ana's had been sent along, there would be two.
  assert.equal((await registrations(sandbox)).length, 1);

  await openPrescriptions(app, sandbox, ana, 'prescription/index');
  // 'Continuar' is offered while a prescription waits, so Ana's has outlasted Marina's use of the
  // phone.
  await app.press('Continuar');
});

test('a sent prescription can be viewed and removed', async ({ app, sandbox }) => {
  await openPrescriptions(app, sandbox, ana);
  await app.press('Cartão do Ana Beatriz Moreira');
  await app.press('Ver receita');
  await app.sees(/^Receita 7\d+$/);
  await app.press('Voltar');

  const rows = app.page.getByRole('button', { name: 'Excluir receita' });
  // Waits for the fourth row, so that the counts below start from a complete list of 4.
  await rows.nth(3).waitFor();
  await sandbox.control('answer', { operation: 'Prescription_removePrescription', status: 500 });
  await rows.first().click();
  await app.press('Quero excluir receita');
  await app.sees('Não foi possível excluir a receita. Tente novamente.');
  // A refused removal must leave the row in place. The same row is then removed in the second try,
  // which brings the count to 3.
  assert.equal(await rows.count(), 4);
  await rows.first().click();
  await app.press('Quero excluir receita');
  await app.sees('Receita excluída com sucesso.');
  assert.equal(await rows.count(), 3);
});

test('a PDF can be read before and after it is sent, also after a lost connection', async ({
  app,
  sandbox,
}) => {
  await openPrescriptions(app, sandbox, ana);
  // This has to come after openPrescriptions, which sets a document of its own and would replace
  // this one.
  await sandbox.control('device', { document: printed() });
  await attach(app, /Ana/, 'Arquivo PDF');
  await app.press('Ver Receita 1');
  await app.seesDocument();
  await app.press('Fechar');
  await app.press('Voltar');

  await app.press('Cartão do Ana Beatriz Moreira');
  const second = app.page.getByRole('button', { name: 'Ver receita' }).nth(1);
  await second.waitFor();
  // The fault below must hit the opening of the file. Requests still running from the list could
  // use it up before the tap.
  await app.settle();
  await sandbox.control('answer', { path: '/receita-api/*', status: 500 });
  await second.click();
  await app.sees(/^Não foi possível abrir o arquivo/);
  await app.press('Tentar novamente');
  await app.seesDocument();
});

test('a list that cannot be loaded shows an error, and each card has its own list', async ({
  app,
  sandbox,
}) => {
  await openPrescriptions(app, sandbox, ana);
  await app.press('Cartão do Ana Beatriz Moreira');
  await app.sees('Receitas enviadas');
  await app.press('Voltar');

  // Ana's list has been loaded by now, so showing it for Miguel's card instead of an error would
  // fail the test.
  await sandbox.control('answer', { operation: 'Prescription_prescriptionsByCard', drop: true });
  await app.press('Cartão Vezizuder Avovarav Miguel Moreira Prado');
  await app.sees(/Houve um problema para acessar a tela de Anexo de Receita/);
  await app.press('Tentar novamente');
  await app.sees('Receitas enviadas');
  // Ana's card has 4 prescriptions and Miguel's has 1, so a list shared by both cards would give a
  // wrong number.
  assert.equal(await app.page.getByRole('button', { name: 'Ver receita' }).count(), 1);
});

/** Starts the app again by a push message, which opens a prescription screen after the sign-in. */
async function openPrescriptions(
  app: AppPage,
  sandbox: SandboxControl,
  person: string,
  screen = 'prescription/select-vorna',
): Promise<void> {
  // Both kinds of file are set, because the callers attach either a picture or a PDF.
  await sandbox.control('device', {
    picture: sheet(),
    document: 'data:application/pdf;base64,JVBERi0xLjQK',
  });
  await openByPush({ app, sandbox }, screen, person);
}

/** Starts the app and opens the prescriptions of a purchase that has none yet. */
async function openPurchase(app: AppPage): Promise<void> {
  await signedIn(app);
  await app.press('Ver benefícios.');
  // The \s also matches a no-break space, which currency formats put after the R$.
  await app.press(/Compra em .* no valor de R\$\s31,00/);
  await app.press('Enviar receita');
}

/** Attaches a picture to a purchase. Its summary is in front then. */
async function attachToPurchase(app: AppPage, sandbox: SandboxControl): Promise<void> {
  await sandbox.control('device', { picture: sheet() });
  await openPurchase(app);
  // Unlike in attach, no person is chosen on this way.
  await app.press('Anequiçar receita');
  await app.press('Entendi');
  await app.press('Imagem da Galeria');
}

/**
 * Attaches a file from the prescriptions screen for the person whose button matches. The origin is
 * the label of the camera, the gallery or the PDF choice. It returns right after the last press,
 * so callers wait for the result themselves.
 */
async function attach(app: AppPage, person: RegExp, origin: string): Promise<void> {
  await app.press('Anequiçar receita');
  await app.hears('Selecione o usuário');
  await app.press(person);
  await app.press(origin);
}

/**
 * Reads the registrations from the requests that reached the sandbox, so its length shows whether
 * a prescription was registered twice.
 */
async function registrations(sandbox: SandboxControl) {
  const requests = await sandbox.requests('Prescription_addPrescription');
  return requests.map(({ variables }) => variables as { uploadInfo: { cardNumber: string } });
}

/**
 * Renders an empty, nearly white page of 300 by 400 to a PNG and packs it into a data URL, the
 * form in which the device takes its picture.
 */
const sheet = () => {
  const drawing =
    '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="400"><rect width="300" height="400" fill="#fdfcf8"/></svg>';
  return `data:image/png;base64,${Buffer.from(new Resvg(drawing).render().asPng()).toString('base64')}`;
};

const printed = () => {
  // Inside this function, the name sheet means the data of the page and hides the function above.
  const sheet = { doctor: 'Dra. Lívia Sampaio', register: 'CRM-SP 000000', patient: 'Ana' };
  const content = print({ ...sheet, date: '01/12/2026', medicines: ['Vitamina D 7.000 UI'] });
  return `data:application/pdf;base64,${content.toString('base64')}`;
};
