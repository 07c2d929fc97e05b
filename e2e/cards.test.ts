/*
 * Covers what people do with their cards: sharing the view with a dependent, reading, copying,
 * blocking and unblocking, in both interfaces and with a screen reader. Failures are prepared in
 * the sandbox just before the step that should meet them, and the test then repeats the step to
 * show that the user can recover. Pressing a button often serves as the check itself, because the
 * press fails if the button never appears.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { test } from './harness';
import { openMyCards, openOldHome } from './openCards';
import { signedIn } from './signIn';

test('a holder lets a dependent see all cards, and later forbids it', async ({ app, sandbox }) => {
  await signedIn(app, '21843650924');
  await openMyCards(app);
  await app.press('Configurações');
  await app.press('Admin, Bruno Sampaio');
  await app.sees('Deseja confirmar essa permissão?');
  // This is a GraphQL failure: the answer arrives, but it has an error and no data.
  await sandbox.control('answer', { operation: 'UpdateProfileAdmin', data: null, errors: [{}] });
  await app.press('Tornar admin');
  await app.sees('Não foi possível atualizar a permissão. Tente novamente.');

  // The question is still open, so the user can try again.
  await app.press('Tornar admin');
  await app.sees('Bruno agora é Admin.');
  await app.press('Visualizar Cartão');
  // The label must now name the dependent as admin, so finding the card proves that the list was
  // updated.
  await app.press(/^Bruno Sampaio, Dependente, Admin/);
  await app.press('Voltar');

  await app.press('Configurações');
  // The same switch now leads to the opposite question, because the dependent is already admin.
  await app.press('Admin, Bruno Sampaio');
  await app.press('Remover Admin');
  await app.sees('Bruno não é mais Admin.');
});

test('a virtual card is read, copied, blocked and unblocked', async ({ app, sandbox }) => {
  await signedIn(app);
  await openMyCards(app);
  await app.press(/^Cartão Virtual/);
  await app.sees('5067 2200 0000 7001');
  // The security code has changed once more.
  await app.sees('507');
  await app.press('Copiar número do cartão');
  await app.sees('Copiado!');
  const copied = await sandbox.log('copied');
  // Compares the whole log, so the number must have been copied exactly once, with its spaces.
  assert.deepEqual(
    copied.map(({ text }) => text),
    ['5067 2200 0000 7001'],
  );
  // With `endsPages` set, the card has to be loaded again by hand once the app is back. The
  // browser skips this, because its `leaveAndReturn` changes nothing but the page's visibility.
  if (app.place !== 'browser') {
    await sandbox.control('device', { endsPages: true });
    await app.leaveAndReturn();
    await app.press('Carregar novamente');
    await app.sees('5067 2200 0000 7001');
  }

  const change = { operation: 'VornaWallet_updateCardStatus' };
  await sandbox.control('answer', { ...change, status: 500 });
  await app.press('Bloquear cartão');
  await app.press('Sim, quero bloquear');
  await app.sees('Houve um erro ao bloquear o cartão. Tente novamente');
  // The question stays open after the failure, so the user confirms again without first pressing
  // "Bloquear cartão".
  await app.press('Sim, quero bloquear');
  await app.sees(/^Cartão\s+bloqueado com sucesso!$/);
  // A blocked card must not leave its number on the screen.
  await app.seesNo('5067 2200 0000 7001');
  await app.press('Desbloquear cartão');
  await app.press('Sim, quero desbloquear');
  await app.sees('5067 2200 0000 7001');

  // Events and crash reports must not contain the card's data.
  const records = JSON.stringify([await sandbox.log('event'), await sandbox.log('crash')]);
  assert.doesNotMatch(records, /7001|virtual-card\/|token=/);
  const recorder = await sandbox.log('recorder');
  // The number is on the screen again, so the recorder's last action must be a pause. An empty log
  // gives undefined and fails as well.
  assert.equal(recorder.at(-1)?.action, 'pause');
});

test('the app says that a card could not be loaded, and loads its page anew', async ({
  app,
  sandbox,
}) => {
  const token = { operation: 'VornaWallet_createCardToken' };
  // The token comes without a card's id. The app must report this as an error even though the
  // status says active.
  const issued = { token: 'one', cardId: null, status: 'active' };
  await signedIn(app, '85209314723');
  await openMyCards(app);
  await sandbox.control('answer', { ...token, data: { VornaWallet_createCardToken: issued } });
  await app.press('Cartão Virtual');
  await app.sees('Ocorreu um erro no carregamento do cartão');
  await app.press('Carregar novamente');
  await app.sees('5067 2200 0000 7033');
});

test('a card with an unknown status is not shown as active', async ({ app, sandbox }) => {
  await signedIn(app);
  await openMyCards(app);
  await app.press(/^Cartão Físico/);
  // The card is opened once while it is active, so the app has a good status that it could wrongly
  // show again later.
  await app.sees('ANA B MOREIRA');
  await app.press('Voltar');

  await sandbox.control('cards', {
    cpf: '52998224725',
    statuses: { 'card-1-physical': 'blocked' },
  });
  // The card is now blocked, but the request that would tell the app so fails. It has to show the
  // error rather than the status it saw before.
  await sandbox.control('answer', { operation: 'VornaWallet_cardDetails', status: 500 });
  await app.press(/^Cartão Físico/);
  await app.sees('Ocorreu um erro no carregamento do cartão');
  await app.press('Carregar novamente');
  // This button exists for a blocked card, so pressing it confirms that the reload brought the new
  // status.
  await app.press('Desbloquear cartão');
});

test('a lost card can be blocked even if its number cannot be loaded', async ({ app, sandbox }) => {
  await signedIn(app, '85209314723');
  await openMyCards(app);
  // Cuts the connection for the page with the numbers alone. The card itself is still created,
  // which is why it can be blocked.
  await sandbox.control('answer', { path: '/virtual-card/', drop: true });
  // There is no virtual card yet. The app creates the card when the user opens it.
  await app.press('Cartão Virtual');
  await app.sees('Não foi possível carregar os números do cartão.');
  // Waits for the button without pressing it, so the card is still active when its numbers are
  // loaded below.
  await app.control('Bloquear cartão').waitFor();
  await app.press('Carregar novamente');
  await app.sees('5067 2200 0000 7033');
});

test('the old interface shows the virtual card and blocks it', async ({ app, sandbox }) => {
  await openOldHome({ app, sandbox });
  await app.press('Mais opções.');
  await app.press(/^Cartão virtual/);
  await app.seesInPage('5067 2200 0000 7001');
  if (app.place !== 'browser') {
    await sandbox.control('device', { endsPages: true });
    await app.leaveAndReturn();
    await app.press('Tentar Novamente');
    await app.seesInPage('5067 2200 0000 7001');
  }
  await sandbox.control('answer', { operation: 'VornaWallet_updateCardStatus', status: 500 });
  await app.press('Bloquear');
  await app.sees('Ocorreu um erro ao criar o cartão virtual');
  // Unlike the new interface, the retry leads back to the card, so "Bloquear" has to be pressed a
  // second time.
  await app.press('Tentar Novamente');
  await app.press('Bloquear');
  await app.sees('Cartão bloqueado');
  // In the browser this waits until the frame is removed from the document, not just hidden, so
  // the number is gone with it.
  await app.seesNoPage();
  await app.press('Desbloquear');
  await app.seesInPage('5067 2200 0000 7001');
});

test('screen readers find the cards in a list', async ({ app, sandbox }) => {
  // Set before the home page opens, so the app knows of the screen reader from the start.
  await sandbox.control('device', { screenReader: true });
  await openOldHome({ app, sandbox });
  await app.press('Acesse seu cartão tavelmira');
  await app.sees('Veja aqui informações dos seus cartões.');
  const cards = app.page.getByRole('button', { name: /^Cartão Número/ });
  // The text above is awaited first, so the cards are counted when their list is on the screen.
  assert.equal(await cards.count(), 3);
  await cards.first().click();
  await app.seesNo('Fechar');
  await goBack({ app, sandbox });
  await app.sees('Olá, Ana');
});
