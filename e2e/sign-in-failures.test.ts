/*
 * Leads the sign-in screen into failures and checks both the message and what the form still
 * holds: wrong passwords up to the block of the account, a lost connection, and a session that
 * cannot be used. The tests set up a failure through `sandbox.control` or a wrong password, and
 * then sign in. Wrong passwords add up within a test, so the number and order of attempts decide
 * which warning appears.
 */
import assert from 'node:assert/strict';
import { browserTest, test } from './harness';
import { openSignIn, signIn } from './signIn';

const offline = 'Ooops, erro de conexão! Verifique sua conexão com a internet.';

test('warns before the third wrong password blocks the account', async ({ app, sandbox }) => {
  await openSignIn(app);

  await signIn(app, '52998224725', 'errada');
  await app.sees('Credenciais inválidas');
  await app.sees('Você tem mais duas tentativas');
  await app.sees('Senha ou usuário incorreto');
  assert.equal(await app.field('Senha do aplicativo').inputValue(), '');
  await app.canWrite('Senha do aplicativo');
  // Only the password is emptied. The CPF stays, and its eleven digits are shown in groups.
  assert.equal(await app.field('E-mail ou CPF').inputValue(), '529.982.247-25');

  await app.press('Voltar');
  await app.press('Entrar');
  await app.sees('Você tem mais duas tentativas');

  await signIn(app, '52998224725', 'errada');
  await app.sees('Evite o bloqueio da sua conta');
  await app.sees(
    'Você ainda pode tentar mais uma vez, mas recuperar sua senha agora evita o bloqueio',
  );
  await app.press('Tentar novamente');
  await app.seesNo('Evite o bloqueio da sua conta');

  await signIn(app, '52998224725', 'errada');
  await app.sees('Sua conta está bloqueada temporariamente.');
  const events = await sandbox.log('event');
  assert.ok(events.some(({ name }) => name === 'login_bloqueado'));
  // Searches the whole log as text, so the typed password may not turn up in any field of an
  // event.
  assert.doesNotMatch(JSON.stringify(events), /errada/);
});

browserTest(
  'lets people correct a digit of the CPF, and hides nothing that is typed into a new sign-in',
  'phones keep the cursor in its place, and their tests have no keyboard',
  async ({ app }) => {
    await openSignIn(app);
    const login = app.tab.getByLabel('E-mail ou CPF');
    const type = (text: string) => app.tab.keyboard.type(text);
    await login.click();
    await type('52998224725');
    // Selects the 8 at index 5 of 529.982.247-25. Typing 789 over it gives 5299789224725, of which
    // the first eleven digits stay. A cursor that jumped to the end after the 7 would give another
    // number.
    await login.evaluate((field: HTMLInputElement) => field.setSelectionRange(5, 6));
    await type('789');
    assert.equal(await login.inputValue(), '529.978.922-47');

    await signIn(app, '52998224725', 'errada');
    await app.sees('Você tem mais duas tentativas');
    await app.press('Voltar');
    await app.press('Entrar');
    await app.sees('Você tem mais duas tentativas');
    await app.page.clock.runFor(200);
    // These keys go to whichever field has the focus. None may land in the password, which would
    // hide them.
    await type('529');
    assert.equal(await app.field('Senha do aplicativo').inputValue(), '');
  },
);

test("keeps the form's values without a connection", async ({ app, sandbox }) => {
  await sandbox.control('device', { online: false });
  await openSignIn(app);
  await app.sees(offline);
  await sandbox.control('device', { online: true });
  await app.press('Entrar');

  await sandbox.control('answer', { operation: 'SSO_OAUTH_createToken', drop: true });
  await signIn(app, 'eduardo.salles@example.com');
  await app.sees(offline);
  await app.seesNo('Senha ou usuário incorreto');
  await app.press('Entrar');
  await app.seesNo('Acessar conta');
  // Skips the dropped request. The second one has the address although it was not filled in again.
  const [, retried] = await sandbox.requests('SSO_OAUTH_createToken');
  assert.match(JSON.stringify(retried), /eduardo\.salles@example\.com/);
});

test('shows an error if the new session cannot be used', async ({ app, sandbox }) => {
  await sandbox.control('answer', {
    operation: 'SSO_OAUTH_createToken',
    data: { SSO_OAUTH_createToken: { access_token: 'no token', refresh_token: 'none' } },
  });
  await openSignIn(app);
  await signIn(app, 'ana.moreira@example.com');
  await app.sees('Não foi possível realizar o login. Verifique seus dados e tente novamente.');
  // The service did not say that the password is wrong.
  await app.seesNo('Senha ou usuário incorreto');
  await app.canPress('Entrar');
});
