/*
 * Checks two sign-ins that do not lead straight to the home: one stops at a choice between
 * profiles, the other at a page that turns the person away and leads back to the sign-in.
 */
import { test } from './harness';
import { openSignIn, signIn } from './signIn';

test('lets a person with two profiles choose one', async ({ app }) => {
  await openSignIn(app);
  await signIn(app, 'carlos.nunes@example.com');
  await app.sees('Com qual perfil você quer entrar?');
  await app.sees('Titular');
  await app.page.getByText('Rota Serena Transportes').click();
  await app.sees('Olá, Carlos');
});

test('turns away people whose company does not use the app', async ({ app }) => {
  await openSignIn(app);
  await signIn(app, 'denise.prado@example.com');
  await app.sees('Fico feliz em vê-lo por aqui =)');
  await app.press('IR PARA O INÍCIO');
  await app.press('Entrar');
  await app.sees('Acessar conta');
});
