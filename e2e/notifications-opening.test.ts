/*
 * Starts the app from push messages and checks which screen opens and where the way back leads.
 * Each openByPush begins a new start, so the cases can follow each other within one test.
 */
import { test } from './harness';
import { openByPush } from './openByPush';
import { openSignIn, signIn } from './signIn';

const flavia = 'flavia.campos@example.com';

test('a message opens its screen at one start only', async ({ app, sandbox }) => {
  await openByPush({ app, sandbox }, 'refund/my-refunds', flavia);
  await app.sees(/Você não tem nenhum/);
  // This start has no message. Reaching the home shows that the earlier message is not opened
  // again.
  await openSignIn(app);
  await signIn(app, flavia);
  await app.control('Mais opções.').waitFor();
  await openByPush({ app, sandbox }, 'more/my-data', flavia);
  await app.sees('Meus dados');
});

test('the way back from a screen that a message has opened leads to the notifications', async ({
  app,
  sandbox,
}) => {
  await openByPush({ app, sandbox }, 'authorized-network/favorites-vorna');
  await app.sees('Redes favoritas');
  await app.press('Voltar');
  // The favourites lie above the map, so one step back shows the map's filter button and further
  // steps lead to the notifications.
  await app.press('abrir opções de filtro');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.sees(/^Nenhuma notificação no momento/);

  await openByPush({ app, sandbox }, 'profile/change-email');
  await app.fill('Endereço de e-mail novo', 'ana.prado@example.com');
  await app.fill('Senha', 'Senha123');
  await app.press('TROCAR EMAIL');
  await app.press('OK, ENTENDI');
  await app.sees('Meus dados');
  await app.press('Voltar');
  await app.sees(/^Nenhuma notificação no momento/);

  await openByPush({ app, sandbox }, 'vorna-benefits-v2/main');
  await app.control('Mais opções.').waitFor();
});
