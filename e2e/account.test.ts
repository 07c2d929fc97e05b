/*
 * Changes an account's name, phone, e-mail address and password on the app's own pages, and asks
 * for its deletion. The tests act through `app`, while `sandbox` makes an answer or the phone fail
 * and keeps the log of what was sent. In each test a refusal comes before the success, so the
 * second try starts from the form as the failure left it.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { openByPush } from './openByPush';
import { signedIn, signIn } from './signIn';

test('name and phone are changed, and what was refused can be sent again', async ({
  app,
  sandbox,
}) => {
  await openByPush({ app, sandbox }, 'more/my-data');
  // Name and phone have edit buttons with the same label, so they are told apart by their order on
  // the page.
  const edit = (place: 'first' | 'last') =>
    app.page.getByRole('button', { name: 'Editar' })[place]().click();

  await app.sees('Meus dados');
  await edit('first');
  await app.fill('Nome completo', ' ');
  await app.sees('Campo obrigatório');
  await app.fill('Nome completo', 'Ana Beatriz Lima');
  // Spoils one answer only. The second press fills in nothing again, so it also proves that the
  // form has kept the new name.
  await sandbox.control('answer', { path: '/identity/graphql', drop: true });
  await app.press('Alterar nome');
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.press('Alterar nome');
  await app.sees('Tudo certo, nome atualizado!');
  await app.sees('Ana Beatriz Lima');

  await edit('last');
  await app.fill('Telefone', '1198701999');
  await app.sees('O número informado não é válido');
  // This number has the country code 55 in front: thirteen digits, of which the page shows the
  // last eleven as (11) 98701-9999. The number before had only ten.
  await app.fill('Telefone', '5511987019999');
  await app.press('Alterar telefone');
  await app.sees('Tudo certo, telefone atualizado!');
  await app.sees('(11) 98701-9999');
  await app.sees('ana.moreira@example.com');
});

test('a new e-mail address waits for its confirmation', async ({ app, sandbox }) => {
  await openByPush({ app, sandbox }, 'more/my-data-change-email');
  // Keyboards and copied texts add blanks.
  await app.fill('E-mail', 'ana@example.com ');
  await app.fill('Senha do aplicativo', 'outra');
  await app.press('Alterar e-mail');
  await app.sees('Senha incorreta');
  await app.fill('Senha do aplicativo', 'Senha123');
  await app.press('Alterar e-mail');
  await app.sees(/^Um e-mail foi enviado para o endereço/);
});

test('a changed password ends the session, and biometrics stay as they were', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await app.press('Mais opções.');
  await app.press(/^Segurança/);
  await app.press('Biometria');
  await app.press(/^Senha do aplicativo/);
  await app.fill('Senha atual', 'Senha12');
  await app.fill('Nova senha', 'Abcdefg1');
  await app.fill('Repita a senha', 'Abcdefg1');
  await app.press('Alterar senha');
  await app.sees('Senha incorreta');
  await app.fill('Senha atual', 'Senha123');
  await app.press('Alterar senha');
  await app.sees(/^Tudo certo, senha atualizada!/);

  // Biometrics are on by now, and a check that passes could sign in without the form. Refusing it
  // makes the new password do the work.
  await sandbox.control('device', { biometrics: 'refuse' });
  await app.press('Entrar');
  await signIn(app, 'ana.moreira@example.com', 'Abcdefg1');
  await app.press('Mais opções.');
  await app.press(/^Segurança/);
  await app.page.getByRole('switch', { name: 'Biometria', checked: true }).waitFor();
  // Senha12 is also the beginning of Senha123, so this pattern covers the old password as well as
  // the mistyped and the new one.
  assert.doesNotMatch(JSON.stringify(await sandbox.log('event')), /Abcdefg1|Senha12/);
});

test('a request to delete the account is sent once, and a failure is shown', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await app.press('Mais opções.');
  await app.press('Excluir conta');
  await sandbox.control('device', { online: false });
  await app.press('Quero excluir minha conta');
  await app.sees(/^Ooops, houve um problema na solicitação/);
  await sandbox.control('device', { online: true });
  await app.press('Quero excluir minha conta');
  await app.sees('Solicitação enviada');
  // The try without a connection must not be sent later, so one document is expected after two
  // presses.
  const [request, ...others] = await sandbox.log('document');
  assert.equal(others.length, 0);
  assert.equal(request?.collection, 'deleteRequests');
  assert.equal(Object(request?.document).email, 'ana.moreira@example.com');
});
