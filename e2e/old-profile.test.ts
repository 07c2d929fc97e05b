/*
 * Changes personal data and the app password through the old interface, and reads the company's
 * rules and the wallet statement. The tests provoke a refusal or failure before the successful
 * attempt, so they also cover whether a form or list can go on after an error. Where the screen is
 * not proof enough, the variables of the last logged request are compared.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { browserTest, test } from './harness';
import { openByPush } from './openByPush';
import { openOldHome } from './openCards';
import type { SandboxControl } from './SandboxControl';
import { signIn } from './signIn';

/**
 * A GraphQL answer with an error and no data. Its message is the text the user must see.
 */
const refusal = { errors: [{ message: 'Tente outra vez' }], data: null };

test('name, phone and e-mail can be changed, and refusals are shown', async (tools) => {
  const { app, sandbox } = tools;
  await openOldHome(tools);
  await app.press('Mais opções.');
  await app.press(/^Meus dados/);
  await app.sees('17/04/1988');

  await app.press('Editar Nome completo');
  // Two spaces count as an empty name.
  await app.fill('Nome completo', '  ');
  await app.sees('Campo obrigatório');
  await app.fill('Nome completo', 'Ana Beatriz Prado');
  await sandbox.control('answer', { operation: 'updateProfile', ...refusal });
  await app.press('TROCAR NOME');
  await app.sees('Tente outra vez');
  // The form stays open after the refusal with the name still filled in, so pressing again is
  // enough.
  await app.press('TROCAR NOME');
  await app.sees('Tudo certo, nome atualizado!');
  await app.sees('Ana Beatriz Prado');

  await app.press('Editar Telefone');
  // Ten digits are too few: a mobile number here needs eleven, two for the area and nine for the
  // phone.
  await app.fill('Telefone', '1188887777');
  await app.sees('O número informado não é válido');
  await app.fill('Telefone', '5511988887777');
  await app.press('TROCAR TELEFONE');
  await app.sees('(11) 98888-7777');
  const phones = (await sandbox.requests('updateProfile')).map(({ variables }) => variables);
  // The country code 55 is cut off before sending, so the thirteen digits typed become the eleven
  // sent.
  assert.deepEqual(phones.at(-1), { newMobileNumber: '11988887777' });

  await app.press('Editar E-mail');
  await app.fill('Endereço de e-mail novo', 'ana.prado@example.com');
  await app.fill('Senha', 'Senha123');
  await app.press('TROCAR EMAIL');
  await app.sees('Um e-mail foi enviado para o endereço ana.prado@example.com');
  await app.press('OK, ENTENDI');
  await app.sees('Meus dados');
});

test('the sign-in opens after a changed app password, but not after a wrong one', async (tools) => {
  const { app } = tools;
  await openOldHome(tools);
  await app.press('Mais opções.');
  await app.press(/^Trocar senha Seus/);
  await app.fill('Senha atual', 'errada');
  await app.fill('Nova senha', 'NovaSenha1');
  await app.fill('Repita a senha', 'NovaSenha2');
  // The repeated password ends in 2 and the new one in 1, so the button must stay disabled until
  // they agree.
  assert.equal(await app.control('ALTERAR SENHA').isDisabled(), true);
  await app.fill('Repita a senha', 'NovaSenha1');
  await app.press('ALTERAR SENHA');
  await app.sees(/[Ss]enha.*(inválida|incorreta)/);
  // Only the current password is typed again, so the form must have kept the two new ones.
  await app.fill('Senha atual', 'Senha123');
  await app.press('ALTERAR SENHA');
  await app.sees(/^Tudo certo, senha atualizada!/);
  // No step opens the sign-in: it has to be on the screen already after the change.
  await signIn(app, 'ana.moreira@example.com', 'NovaSenha1');
  await app.sees('Olá, Ana');
});

test('people see the rules of their company, or the general rules', async (tools) => {
  const { app } = tools;
  const openRules = async (login: string) => {
    await openOldHome(tools, login);
    await app.press('Mais opções.');
    await app.press(/^Meu benefício/);
  };
  await openRules('saulo.vieira@example.com');
  // The company's rules are a web page and are looked for inside it, while the general rules below
  // are the app's own text.
  await app.seesInPage('Esta página é da empresa');
  await openRules('rita.camargo@example.com');
  await app.sees('Compra de medicamentos');
});

/** Opens the wallet's statement by a push message, because no screen leads to it. */
async function openWalletStatement(app: AppPage, sandbox: SandboxControl) {
  await openByPush({ app, sandbox }, 'vorna-benefits/balance-transaction');
}

browserTest(
  'the wallet statement shows other months and balances',
  'phones have no wheel',
  async ({ app, sandbox }) => {
    const operation = 'VornaWallet_accountStatements';
    await openWalletStatement(app, sandbox);
    await app.sees('Saldo Alim. + Refei.');
    await app.press('Mês Anterior');
    await app.press('Mês Anterior');
    const asked = async () => (await sandbox.requests(operation)).at(-1)?.variables;
    // Keeps the request for two months back, as a reference for the comparisons below.
    const [older] = [await asked()];

    await sandbox.control('answer', { operation, status: 500 });
    await app.press('Mês Anterior');
    await app.press('Tentar Novamente');
    await app.press('Próximo Mês');
    // The failed press and its retry ask for three months back, so one step forward must ask for
    // two again. A retry that moved the month as well would give another request.
    assert.deepEqual(await asked(), older);

    // The statement of another balance starts at the current month.
    await app.tab.mouse.move(195, 120);
    await app.tab.mouse.wheel(390, 0);
    // The button for the next month is disabled at the newest one, which marks the statement's
    // fresh start.
    await app.until(() => app.control('Próximo Mês').isDisabled(), 'the newest month');
    assert.notDeepEqual(await asked(), older);
  },
);
