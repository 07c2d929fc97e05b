/*
 * Checks the old home and its settings: balances for each person, the back key, the lock of the
 * card, and signing out or switching to the new interface. The tests enter through openOldHome and
 * use the sandbox to cut the connection or hold a request, so that the state in between can be
 * observed. The log named 'left' tells whether the app has been left.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { androidTest, test } from './harness';
import { openOldHome } from './openCards';
import { signIn } from './signIn';

/** For each person: texts of the old home once the balances are visible, and texts of other people. */
const homes: [login: string, sees: (string | RegExp)[], seesNo: (string | RegExp)[]][] = [
  ['ana.moreira@example.com', ['Saldo Farmácia', /R\$\s600,00$/, '0100'], ['Anual']],
  ['silvia.farias@example.com', ['Anual', 'R$ 1.310,50', 'Programa Diabetes'], ['Extrato']],
  ['rita.camargo@example.com', ['Confira suas compras'], ['Saldo Farmácia', 'R$']],
  ['saulo.vieira@example.com', ['Seu cartão tavelmira'], ['Saldo Farmácia', /undefined/, 'R$']],
];

test('the old home shows each person their own balances', async (tools) => {
  const { app } = tools;
  for (const [login, shown, absent] of homes) {
    await openOldHome(tools, login);
    await app.press('Mostrar saldos');
    // The expected texts come first because they show that the balances have loaded. Checked
    // earlier, the absent texts would be missing anyway.
    for (const text of shown) await app.sees(text);
    for (const text of absent) await app.seesNo(text);
  }
});

androidTest(
  'the back key on the old home goes back, does nothing, or signs out',
  'iPhones have no back key',
  async (tools) => {
    const { app, sandbox } = tools;
    const back = () => goBack({ app, sandbox });
    await openOldHome(tools);
    // At this point there is nothing to go back to, so the key must leave the home usable, as the
    // next press shows.
    await back();
    await app.press('Você não possui notificações');
    await app.sees(/Nenhuma notificação/);
    await back();
    await app.sees('Seu cartão tavelmira');
    await app.press('Mais opções.');
    await app.press(/^Trocar senha do cartão/);
    await app.sees('Crie uma nova senha com 4 dígitos');
    await back();
    await app.sees('Ana Moreira');
    assert.deepEqual(await sandbox.log('left'), []);

    await back();
    await app.press('Entrar');
    // The log was empty just before the last use of the back key, so exactly one departure has
    // been recorded since then.
    assert.equal((await sandbox.log('left')).length, 1);
    await signIn(app, 'olivia.santana@example.com');
    await app.sees('Olá, Olívia');
    // Nothing of the person who was signed in before may remain on the next person's home.
    await app.seesNo(/Ana/);
  },
);

test('the card is locked at once, but unlocked only with the password', async (tools) => {
  const { app, sandbox } = tools;
  await openOldHome(tools);
  await app.press('Mais opções.');
  // Reads the switch once and does not wait for a certain state, so each call must come after a
  // text that shows the change has ended.
  const isLocked = () => app.control('Bloquear Cartão').isChecked();

  // Waits until the card has loaded.
  await app.control('Bloquear Cartão').waitFor();
  await sandbox.control('device', { online: false });
  await app.press('Bloquear Cartão');
  await app.press('Sim, quero bloquear');
  await app.sees(/conexão/);
  // Without a connection the lock fails, and the switch must not claim otherwise.
  assert.equal(await isLocked(), false);
  await sandbox.control('device', { online: true });
  await app.press('Bloquear Cartão');
  await app.press('Sim, quero bloquear');
  await app.sees('Cartão Bloqueado com sucesso!');
  assert.equal(await isLocked(), true);

  await app.press('Bloquear Cartão');
  await app.fill('Senha', 'errada');
  await app.press('Desbloquear cartão');
  await app.sees('Ooops, não foi possivel fazer o desbloqueio.');
  await app.press('Bloquear Cartão');
  // The wrong password must not be kept when the sheet is opened a second time.
  assert.equal(await app.field('Senha').inputValue(), '');
  await app.fill('Senha', 'Senha123');
  await app.press('Desbloquear cartão');
  await app.sees('Cartão Desbloqueado com sucesso!');
  assert.equal(await isLocked(), false);
});

test('the old settings can ask for a deletion, open the new interface and sign out', async (tools) => {
  const { app, sandbox } = tools;
  await openOldHome(tools);
  await app.press('Mais opções.');
  await app.press(/^Excluir conta/);
  // Holds the request for deletion so that its end falls after another sheet has been opened.
  const held = await sandbox.hold({ path: '/device/documents/deleteRequests' });
  await app.press('confirmar');
  // The end of the request must not close the sheet that was opened in the meantime.
  await app.press('CANCELAR');
  await app.press('Sair do aplicativo');
  await held.letGo();
  await app.sees('Solicitação enviada');
  // This button belongs to the sign-out sheet, so pressing it proves that the sheet outlived the
  // confirmation.
  await app.press('Continuar conectado');

  await app.press('Habilitar/Desabilitar interface');
  await app.press('Confirmar');
  await app.sees('Bem-vindo a Tavelmira');

  await openOldHome({ app, sandbox });
  await app.press('Mais opções.');
  await app.press('Sair do aplicativo');
  await app.press('Sair');
  await app.control('Entrar').waitFor();
});
