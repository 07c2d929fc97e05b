/*
 * Goes through the inbox of one person in the new and in the old interface. Both tests start from
 * five unread messages, open several kinds of them and end by checking that the unread count is
 * gone.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { openOldHome } from './openCards';
import { signedIn } from './signIn';

const flavia = 'flavia.campos@example.com';

test('the new inbox opens the screens of messages, and marks all as read when it closes', async ({
  app,
}) => {
  await signedIn(app, flavia);
  await app.press('Você possui 5 notificações');
  // A message without a screen, a message with only a link, and a message whose screen needs a purchase.
  for (const message of [/^Bem-vinda/, /^Vacinação/, /^Compra aprovada/]) {
    await app.press(message);
    // An entry of the list is still visible after each press, so none of these messages has led
    // away from the inbox.
    await app.control(/^Novo horário/).waitFor();
  }
  await app.press(/^Seu reembolso/);
  await app.sees(/Você não tem nenhum/);
  await app.press('Voltar');
  await app.press('Voltar');
  // 'Novo horário' was never opened, so the count reaches zero by closing the inbox and not by
  // reading each message.
  await app.control('Você não possui notificações').waitFor();
});

test('the old inbox shows whole texts, and deletes what was selected', async (tools) => {
  const { app, sandbox } = tools;
  await openOldHome(tools, flavia);
  await app.press('Você possui 5 notificações');
  await app.press(/^Novo horário/);
  await app.sees(/a qualquer hora\.$/);
  // This message has no link, so the button for details must be missing, unlike in the next one.
  await app.seesNo('MAIS DETALHES');
  await app.press('Voltar');
  await app.press(/^Vacinação/);
  await app.press('MAIS DETALHES');
  assert.deepEqual(
    (await sandbox.log('opened')).map(({ url }) => url),
    ['https://www.example.com/vacinas'],
  );
  await app.press('Voltar');
  await app.press(/^Compra aprovada/);

  await app.press('Selecionar: Compra aprovada');
  await app.press(/^Selecionar: Vacinação/);
  await app.press('Excluir notificações selecionadas');
  await app.press('CANCELAR');
  // The selection survives the cancelled question. This press therefore deselects the vaccination
  // message, and only the purchase is deleted.
  await app.press(/^Selecionar: Vacinação/);
  await app.press('Excluir notificações selecionadas');
  await app.press('SIM');
  await app.seesNo('Compra aprovada');
  await app.sees('Vacinação contra a gripe');
  await app.press(/^Seu reembolso/);
  await app.sees(/Você não tem nenhum/);
  await app.press('Voltar');
  await app.press('Voltar');
  await app.control('Você não possui notificações').waitFor();
});
