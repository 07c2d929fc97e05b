/*
 * Changes the PIN of a card and activates cards, in the new interface and in the old one. The
 * tests prepare cards and failures in the sandbox, walk through the app as a user would, and check
 * the messages as well as which requests were sent. A prepared failure has to serve a single
 * request, because the tests simply press the same button again and expect success.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { test } from './harness';
import { openMyCards, openOldHome, passIdentityCheck } from './openCards';
import { signedIn } from './signIn';

const refused = 'Não foi possível alterar a senha do cartão, tente novamente mais tarde!';

const norberto = '38475619282';

/**
 * Fills both fields but does not send them. The old interface labels the second field differently,
 * so its test passes that label.
 */
async function choosePin(app: AppPage, pin: string, repeated = 'Confirmar a senha') {
  await app.fill('Nova senha', pin);
  await app.fill(repeated, pin);
}

/**
 * Needs a signed-in person whose virtual card is blocked, and ends on the page that shows the
 * card's number. Callers set the card's status before the sign-in, so the app already finds it
 * when it loads.
 */
async function activateVirtualCard(app: AppPage) {
  await app.press('Mais opções.');
  await app.press(/^Ativar cartão/);
  await app.press(/^Cartão virtual/);
  await passIdentityCheck(app);
  await app.press('Desbloquear cartão');
  await app.press('Sim, quero desbloquear');
  await app.sees('5067 2200 0000 7013');
}

test("a card's PIN is refused, then changed", async ({ app, sandbox }) => {
  await signedIn(app);
  await openMyCards(app);
  await app.press(/^Cartão Físico/);
  await app.press('Senha');
  await choosePin(app, '1234');
  // Both fields agree here, so it is the simple PIN itself that keeps the button disabled.
  assert.equal(await app.control('ALTERAR SENHA').isDisabled(), true);
  await choosePin(app, '9173');
  // The request succeeds but its data says no. The app must treat this as a refusal and not as a
  // changed PIN.
  await sandbox.control('answer', { operation: 'resetPin', data: { VornaWallet_resetPin: false } });
  await app.press('ALTERAR SENHA');
  await app.sees(refused);
  await app.press('ALTERAR SENHA');
  await app.sees('Nova senha do cartão físico foi alterada com sucesso!');
  await app.press('Fechar');
  await app.sees('ANA B MOREIRA');

  // A person who goes back before the answer also hears of the new PIN.
  await app.press('Senha');
  await choosePin(app, '9174');
  // The hold must exist before the button is pressed, or the answer could arrive at once. `asked`
  // makes sure that the request is on its way before the user goes back, and the name is seen
  // before `letGo`, so the message can only appear on the earlier page.
  const held = await sandbox.hold({ operation: 'resetPin' });
  await app.press('ALTERAR SENHA');
  await held.asked();
  await app.press('Voltar');
  await app.sees('ANA B MOREIRA');
  await held.letGo();
  await app.sees('Nova senha do cartão físico foi alterada com sucesso!');
});

test('a new card is activated by its number', async ({ app, sandbox }) => {
  await signedIn(app, norberto);
  await app.press('Mais opções.');
  await app.press(/^Ativar cartão/);
  await app.press(/^Cartão físico/);
  await passIdentityCheck(app);
  // Three numbers lead to three results: one is unknown, one belongs to an active card, and the
  // last, typed with spaces, is accepted.
  await app.fill('Número do cartão', '5067220000004014');
  await app.press('Próximo');
  await app.sees('Cartão não encontrando, verifique se o número está correto.');
  await app.fill('Número do cartão', '5067220000007013');
  await app.press('Próximo');
  await app.sees('Este cartão já foi ativado.');
  await app.fill('Número do cartão', '5067 2200 0000 4013');
  await app.press('Próximo');

  await choosePin(app, '9173');
  await sandbox.control('answer', { operation: 'VornaWallet_updateCardStatus', status: 500 });
  await app.press('Ativar cartão');
  await app.sees('Houve um erro interno, tente novamente mais tarde!');
  // A failed activation must not be followed by a request for the new PIN.
  assert.equal((await sandbox.requests('resetPin')).length, 0);
  // The PIN is not typed again, so the form must have kept it.
  await app.press('Ativar cartão');
  await app.sees('Seu cartão foi ativado com sucesso!');
  await app.press('Voltar para a home');
  await app.press('Mais opções.');
  // Waits for the open menu first. Otherwise the next check would pass merely because nothing has
  // been drawn yet.
  await app.sees('Sair');
  await app.seesNo('Ativar cartão');
});

test('the old interface activates a card after it has checked the app password', async (tools) => {
  const { app, sandbox } = tools;
  // The helper needs the sandbox too, so the tools are passed on as a whole.
  await openOldHome(tools, norberto);
  await app.press('Mais opções.');
  await app.press(/^Ativar cartão/);
  await app.fill('Senha do app', 'errada');
  await choosePin(app, '9173', 'Repita a senha');
  await app.press('ATIVAR CARTÃO');
  await app.sees('Usuário ou senha inválida');
  // With a wrong password, the app must stop before it touches the card.
  assert.equal((await sandbox.requests('VornaWallet_updateCardStatus')).length, 0);

  // Only the password is replaced. Both PIN fields must still hold 9173 from the first attempt.
  await app.fill('Senha do app', 'Senha123');
  await sandbox.control('answer', { operation: 'resetPin', data: { VornaWallet_resetPin: false } });
  await app.press('ATIVAR CARTÃO');
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.press('ATIVAR CARTÃO');
  await app.sees(/^Tudo certo, cartão ativado!/);
  await app.sees('Rede credenciada');

  await app.press('Mais opções.');
  await app.press(/^Ativar cartão/);
  await app.sees('Você não possui cartões para ativar.');
  await app.press(/^Trocar senha do cartão/);
  await app.sees('Crie uma nova senha com 4 dígitos');
});

test('a virtual card is activated by unblocking it', async ({ app, sandbox }) => {
  await sandbox.control('cards', { cpf: norberto, statuses: { 'card-13-virtual': 'blocked' } });
  await signedIn(app, norberto);
  await activateVirtualCard(app);

  // The activation is no longer offered, because the card is active.
  await app.press('Voltar');
  // The physical card is still waiting for its activation, so the list stays and offers that card
  // alone.
  await app.sees('Cartão físico');
  await app.seesNo('Cartão virtual');
});

test('the menu opens after the last card has been activated', async ({ app, sandbox }) => {
  // With the physical card already active, the virtual one is the last to activate. Going back
  // then leads to the menu, not to an empty list as the previous test might suggest.
  const statuses = { 'card-13-physical': 'active', 'card-13-virtual': 'blocked' };
  await sandbox.control('cards', { cpf: norberto, statuses });
  await signedIn(app, norberto);
  await activateVirtualCard(app);
  await app.press('Voltar');
  await app.sees('Sair');
  await app.seesNo('Ativar cartão');
});
