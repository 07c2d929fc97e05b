/*
 * Runs the app's partner offers from end to end: the shop behind "Compre aqui" and the health
 * card. Each test signs in, presses its way to the partner and checks what the screen shows. Where
 * the screen can't prove enough, the sandbox's log shows what left the app. The sandbox also holds
 * back or fails the shop's requests.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { test } from './harness';
import { signedIn, signIn, signOut } from './signIn';

const failure = 'Erro ao inicializar a Farmácia';
const lourdes = '58204716362';

test('the shop gets the temporary cards of a large family, and later those of the next person', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, lourdes);
  await app.press('Compre aqui');
  await app.seesInPage('Olá, Maria');
  const [family] = await sandbox.log('customer');
  const cards = Object(family).cards.map(({ card }: { card: string }) => card.slice(0, 4));
  // The strict comparison also checks the count: a seventh card or a missing one fails, not just a
  // wrong prefix.
  assert.deepEqual(cards, Array(6).fill('6372'));

  await app.press('Voltar');
  await signOut(app, sandbox);
  await signIn(app, 'ana.moreira@example.com');
  await app.press('Compre aqui');
  await app.seesInPage('Olá, Ana');
  // One entry for each person. Reusing the first person's registration would leave 1, and
  // registering twice would give 3.
  assert.equal((await sandbox.log('customer')).length, 2);
});

test('if the shop does not answer or refuses, the user can go back or try again', async ({
  app,
  sandbox,
}) => {
  const held = await sandbox.hold({ path: '/dorvi/register' });
  await signedIn(app);
  await app.press('Compre aqui');
  // Going back only after the request has arrived makes sure that the user leaves during a pending
  // request.
  await held.asked();
  await app.press('Voltar');
  await app.press('Compre aqui');
  await app.page.clock.fastForward(31_000);
  await app.sees('Tentar novamente');

  // Set before the retry, so that the retry meets the error. The next retry must succeed without
  // another change here.
  await sandbox.control('answer', { path: '/dorvi/token', status: 500 });
  await app.press('Tentar novamente');
  await app.sees(failure);
  await app.press('Tentar novamente');
  await app.seesInPage('Olá, Ana');
  await app.seesNo(failure);
});

test('the way back from the shop leads to the tab where the user was', async ({ app, sandbox }) => {
  await signedIn(app);
  await app.press('Ver benefícios.');
  await app.press('Compre aqui');
  await goBack({ app, sandbox });
  await app.press('Trocar Benefício');
});

test('the health card is explained, and the subscription opens in another app', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await app.press(/^Ruvo \+Saúde/);
  await app.press('Já sou assinante');
  await app.press('Quero assinar');
  await app.press(/^Ainda tem dúvidas/);
  // Cuts everything through the host, so only path and query are compared.
  const opened = (await sandbox.log('opened')).map(({ url }) =>
    String(url).replace(/^.*\/\/[^/]+/, ''),
  );
  assert.deepEqual(opened, [
    '/ruvo/assinante',
    '/ruvo/cadastre-se?plan_code=ruvo_plus_tavelmira&partner=tavelmira',
    '/5511940000002',
  ]);

  await app.press('Como faço para ter o cartão?');
  await app.sees(/WhatsApp 11 94000-0002/);
  await app.press(/^Termos de uso/);
  await app.press(/^Termos e condições de uso/);
  await app.press('cartao@ruvo.example');
  await app.sees('Última atualização em 08/09/2023.');
  await app.press('Voltar');
  await app.press(/^Aviso de Privacidade/);
  await app.sees('Última alteração em 08/09/2023.');
  await app.press('Voltar');
  // The first step back leaves the privacy notice, this one the terms. The answer opened earlier
  // must still be unfolded.
  await app.press('Voltar');
  await app.sees(/WhatsApp 11 94000-0002/);
  await app.press('Voltar');
  await app.sees('Parcerias');
});
