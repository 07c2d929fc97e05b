import assert from 'node:assert/strict';
import { test } from './harness';
import { openSignIn, signedIn, signIn, signOut } from './signIn';

test('keeps nothing of one person for the next on the same phone', async ({ app }) => {
  await signedIn(app);
  await app.sees('Ana Beatriz Moreira');
  await app.sees('Pedra Clara Alimentos Ltda.');
  await signOut(app);
  assert.equal(await app.field('E-mail ou CPF').inputValue(), '');

  await signIn(app, '70080090036');
  await app.sees('Gustavo Teixeira');
  await app.seesNo(/Ana/);
});

test('lets a person with two profiles choose one', async ({ app }) => {
  await openSignIn(app);
  await signIn(app, 'carlos.nunes@example.com');
  await app.sees('Com qual perfil você quer entrar?');
  await app.sees('Titular');
  await app.page.getByText('Rota Serena Transportes').click();
  await app.sees('Carlos Eduardo Nunes');
  await app.sees('Rota Serena Transportes Ltda.');
});

test('turns away people whose company does not use the app', async ({ app }) => {
  await openSignIn(app);
  await signIn(app, 'denise.prado@example.com');
  await app.sees('Fico feliz em vê-lo por aqui =)');
  await app.press('IR PARA O INÍCIO');
  await app.press('Entrar');
  await app.sees('Acessar conta');
});
