/*
 * Follows a person whose e-mail address is not confirmed: the message is sent again, then the
 * address is changed twice, the second time while the person leaves the screen. The steps build on
 * each other, since each change decides which address the next sign-in shows, and the log of mails
 * at the end covers them all.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { test } from './harness';
import { openSignIn, signIn } from './signIn';

test('sends the confirmation again, or to another address', async ({ app, sandbox }) => {
  await openSignIn(app);
  // A wrong password gets the usual message, so the unconfirmed address is only mentioned to
  // someone who knows the password.
  await signIn(app, 'karina.melo@example.com', 'errada');
  await app.sees('Credenciais inválidas');
  await signIn(app, 'karina.melo@example.com');
  await app.sees('Siga as instruções enviadas por e-mail para confirmar sua conta');
  await app.sees('karina.melo@example.com');
  await app.press('NÃO RECEBI O E-MAIL. REENVIAR');
  await app.sees('Você receberá uma confirmação por e-mail');
  await app.press('OK, ENTENDI');
  await app.sees('Acessar conta');
  await app.seesNo('Credenciais inválidas');

  // The same refusal opens the same screen again.
  await app.press('Entrar');
  await app.press('NÃO TENHO ACESSO A ESSE E-MAIL');
  await app.fill('Endereço de e-mail novo', 'karina@example');
  await app.sees('E-mail inválido');
  // Keyboards and copied texts add blanks.
  await app.fill('Endereço de e-mail novo', ' karina.nova@example.com ');
  await app.fill('Senha', 'errada');
  await app.press('TROCAR EMAIL');
  await app.sees('Ooops, não foi possivel alterar seu e-mail, verifique as informações digitadas.');
  // The blanks are gone, and the address survives the refusal, so only the password has to be
  // typed again.
  assert.equal(await app.field('Endereço de e-mail novo').inputValue(), 'karina.nova@example.com');
  await app.fill('Senha', 'Senha123');
  await app.press('TROCAR EMAIL');
  await app.sees(/Você receberá uma confirmação no\s+karina\.nova@example\.com/);
  if (app.place === 'ios') {
    await app.press('OK, ENTENDI');
    await app.press('Entrar');
  } else {
    // Both ways end on the screen about the unconfirmed address, which must now name the new one.
    await goBack({ app, sandbox });
    await goBack({ app, sandbox });
  }
  await app.sees('karina.nova@example.com');

  // People who go back meanwhile are told the result where they are.
  await app.press('NÃO TENHO ACESSO A ESSE E-MAIL');
  await app.fill('Endereço de e-mail novo', 'karina.outra@example.com');
  await app.fill('Senha', 'Senha123');
  const held = await sandbox.hold({ operation: 'changeUnconfirmedEmail' });
  await app.press('TROCAR EMAIL');
  // Leaves only after the request has arrived. Otherwise the change might not have been sent yet.
  await held.asked();
  await app.press('voltar');
  await app.press('OK, VAMOS LÁ');
  await held.letGo();
  await app.sees('Você receberá uma confirmação por e-mail');
  await app.sees('Acessar conta');

  const mails = await sandbox.log('mail');
  // One mail for each success, in order. The attempt with the wrong password sent none.
  assert.deepEqual(
    mails.map(({ to }) => to),
    ['karina.melo@example.com', 'karina.nova@example.com', 'karina.outra@example.com'],
  );
});
