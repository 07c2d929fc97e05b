/*
 * Drives the refund form through lost connections, a refused camera, backward navigation and
 * removed prescriptions, and checks which values survive. Each test starts a new request with
 * openSteps, then mixes the shared step functions with direct presses wherever a step has to be
 * interrupted. The sandbox plays both the device and the gateway. Its device settings stay in
 * force for later presses, so a test that goes offline has to go online again before it can finish
 * a step that loads or sends data.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { goBack } from './goBack';
import { androidTest, test } from './harness';
import {
  addProduct,
  closePurchase,
  dayBefore,
  describePrescription,
  giveReasonAndReceipt,
  openRefunds,
  readReceipt,
  startRefund,
} from './refundSteps';
import type { SandboxControl } from './SandboxControl';
import { signedIn } from './signIn';

const paulo = 'paulo.tavares@example.com';

/**
 * Ends on the steps of a new request. The order is fixed: openRefunds starts from the home that
 * signing in reaches, and startRefund presses a button of the list that openRefunds shows.
 */
async function openSteps(app: AppPage) {
  await signedIn(app, paulo);
  await openRefunds(app);
  await startRefund(app);
}

const connect = (sandbox: SandboxControl, online: boolean) => sandbox.control('device', { online });

test('without a connection or a camera the forms keep their values, and lists can be loaded again', async ({
  app,
  sandbox,
}) => {
  await openSteps(app);
  await connect(sandbox, false);
  await app.press('Motivos');
  await app.sees('Não foi possível carregar a lista');
  // The retry needs the connection back. The list is then closed without a choice, because
  // giveReasonAndReceipt opens it itself.
  await connect(sandbox, true);
  await app.press('Tentar novamente');
  await app.press('Voltar');
  await giveReasonAndReceipt(app, sandbox);

  await app.press('Dados da farmácia e produtos');
  await app.press('Preencher manualmente');
  // Only the last check digit is wrong here: 58193046000155 is refused, and the same number ending
  // in 4 is accepted.
  await app.fill('CNPJ', '58193046000155');
  await app.sees('CNPJ é invalida');
  await app.fill('CNPJ', '58193046000154');
  await app.fill('Data da Compra', dayBefore(366));
  await app.sees('Data da compra inválida.');
  await app.fill('Data da Compra', dayBefore(3));
  await app.fill('Número do Cupom', '77');
  // The connection goes only after all fields are valid, so that Continuar fails because of the
  // request and not because of a field.
  await connect(sandbox, false);
  await app.press('Continuar');
  await app.sees(/erro de conexão/);

  // The second tap would press the arrow of the introduction, which leaves the step.
  await app.pressTwice('Voltar');
  await sandbox.control('device', { online: true, permissions: 'deny' });
  await app.press('Ok, vamos lá');
  await app.sees('Não tenho acesso à sua câmera');
  await app.press('Cancelar');
  await app.press('Preencher manualmente');
  // Cancelling the camera and leaving the manual form both lead to the introduction, so the camera
  // can be tried a second time, still without permission.
  await app.press('Voltar');
  await app.press('Ok, vamos lá');
  await app.press('Ir para ajustes');
  // The person allows the camera there, and comes back.
  const code = `https://nfce.example/qrcode?p=35261258193046000154${'0'.repeat(24)}`;
  // The key in the code has 58193046000154 after its first six digits, which leads to the pharmacy
  // typed before. Permission and code are set before the app comes back, because it then reads the
  // code without another tap.
  await sandbox.control('device', { permissions: 'grant', code });
  await app.leaveAndReturn();

  await app.sees(/Farmácia não cadastrada/);
  await connect(sandbox, false);
  await app.press(/selecione o estado/);
  await app.sees('Não foi possível carregar a lista');
  await connect(sandbox, true);
  await app.press('Tentar novamente');
  // A double tap must not open the list again.
  await app.pressTwice('Bahia');
  await app.press(/Selecione a cidade/);
  await app.press('Ilhéus');
  // A new state removes the chosen city.
  await app.press(/selecione o estado/);
  await app.press('Ceará');
  await app.press('Continuar');
  await app.sees('Cidade é um campo obrigatório');
  // The code has bare digits, but the field shows them with the mask. The 77 was typed before the
  // failed request and before the camera was used, so it has outlived both.
  assert.equal(await app.field('CNPJ').inputValue(), '58.193.046/0001-54');
  assert.equal(await app.field('Número do Cupom').inputValue(), '77');

  // Going back keeps what was corrected here, also if the code is read once more.
  await app.fill('Número do Cupom', '78');
  await goBack({ app, sandbox });
  await app.press('Ok, vamos lá');
  await app.sees('Bairro');
  assert.equal(await app.field('Número do Cupom').inputValue(), '78');
});

androidTest(
  "Android's back key goes back through the purchase, which keeps its products when it is changed",
  'iPhones have no back key',
  async ({ app, sandbox }) => {
    const back = () => goBack({ app, sandbox });
    await openSteps(app);
    await giveReasonAndReceipt(app, sandbox);
    await readReceipt(app, sandbox);
    // The search for products belongs to another feature, but has to lead back to the refund.
    await app.press('Adicionar produto');
    await app.sees('Medicamentos favoritos');
    await back();
    await app.sees(/^Precisamos ver quais os produtos/);
    await back();
    await app.sees('Drogaria Vida Boa');
    await back();
    await app.sees('Agora preciso que você me diga a data e o número do seu cupom');
    // The first press leads from the date to the pharmacy, the second from there to the products.
    await app.press('Continuar');
    await app.press('Continuar');
    await addProduct(app, 'Dipirela', '875');

    await back();
    await app.sees('Drogaria Vida Boa');
    await back();
    await app.sees('Agora preciso que você me diga a data e o número do seu cupom');
    await app.fill('Número do Cupom', '34');
    await app.press('Continuar');
    await app.press('Editar Dados');
    // The receipt is still in front of the camera.
    await app.press('Ok, vamos lá');
    await app.sees('Agora preciso que você me diga a data e o número do seu cupom');
    assert.equal(await app.field('Número do Cupom').inputValue(), '34');
    // This value is never confirmed with Continuar. The manual form can show 56 instead of 34 only
    // if leaving the step keeps what was typed.
    await app.fill('Número do Cupom', '56');
    await back();
    await app.press('Preencher manualmente');
    assert.equal(await app.field('CNPJ').inputValue(), '65.162.565/0001-10');
    assert.equal(await app.field('Número do Cupom').inputValue(), '56');
    // Another pharmacy replaces the one from the receipt. The product entered as 875 cents must
    // still be listed afterwards, as R$ 8,75 with a no-break space after the sign.
    await app.fill('CNPJ', '86388315000173');
    await app.press('Continuar');
    await app.sees('86.388.315/0001-73');
    await app.press('Continuar');
    await app.sees('R$\u00a08,75');
    await app.press('Continuar');
    await app.sees('Confira as informações e se estiver tudo certo, basta continuar');
    // From the summary, the back key leads to the screen before.
    await back();
    await app.sees('86.388.315/0001-73');
    await back();
    await back();
    await app.sees('Pedir reembolso');
  },
);

test('prescriptions can be removed, refused and described, and without them the step stays open', async ({
  app,
  sandbox,
}) => {
  await openSteps(app);
  await giveReasonAndReceipt(app, sandbox);
  await readReceipt(app, sandbox);
  await addProduct(app, 'Dipirela', '875');
  await closePurchase(app);
  await app.press('Fotos da receita');
  await connect(sandbox, false);
  await app.press('Imagem da Galeria');
  await app.sees('Erro ao anexar comprovante');
  await connect(sandbox, true);
  await app.press('Adicionar outra');
  await app.press('Imagem da Galeria');

  // First the request fails. Then the number belongs to somebody who is not allowed to prescribe.
  await sandbox.control('answer', { operation: 'Refund_prescriber', status: 500 });
  await describePrescription(app, 0);
  await app.sees(/erro de conexão/);
  // The failed request leaves the form filled in, so only the number is typed again: 12 is refused
  // by the answer, 12345 is accepted.
  await app.fill('Número do conselho', '12');
  await app.press('Continuar');
  await app.sees('O número do conselho digitado é inválido.');
  await app.fill('Número do conselho', '12345');
  await app.press('Continuar');
  // The purchase has a single product, and position 0 linked it, so none is left for another
  // prescription.
  await app.sees('Você já vinculou todos os produtos as receitas.');
  await app.press('Continuar');
  await app.sees('Fotos receita');

  await app.press(/Fotos receita/);
  await app.press('Excluir imagem');
  await app.press('Sim, excluir.');
  await app.press('Fechar');
  await app.sees('Você ainda não adicionou prescrições receitas');
  await app.press('Voltar');
  // A finished step reads "Fotos receita" and an open one "Fotos da receita", so this label shows
  // that removing the only picture has opened the step again.
  await app.sees('Fotos da receita');
});
