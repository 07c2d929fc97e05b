/*
 * Checks how the holder of a benefit invites dependents, from the menu and from the old home. An
 * invitation takes two steps on the server: the dependent's data are updated, then a mail is sent.
 * The first test lets each step fail in turn and checks that the form keeps its values. The second
 * fills in two dependents before it sends anything. Both end by comparing the mails that the
 * sandbox has logged.
 */
import assert from 'node:assert/strict';
import { goBack } from './goBack';
import { test } from './harness';
import { openOldHome } from './openCards';
import { signedIn } from './signIn';

/**
 * Serves as the login and also as a wrong entry, because a dependent can't have the holder's own
 * CPF.
 */
const REGINA = '90461735261';

test('a dependent is invited after wrong data have been corrected, and the form keeps its values', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, REGINA);
  await app.press('Mais opções.');
  await app.press(/^Dependentes/);
  await app.seesNo('Nina Azevedo');
  await app.press('Conta do Elisa Azevedo');
  await app.press('Convidar dependente');
  await app.press('Continuar');
  await app.sees('O e-mail digitado não é válido');
  await app.fill('CPF', REGINA);
  await app.sees('O CPF não pode ser o mesmo que o do titular');
  // Copied numbers may begin with a blank.
  await app.fill('CPF', ' 736.194.825-19');
  // Typed as bare digits, and shown as (11) 98701-0099 once the invitation is out.
  await app.fill('Telefone', '11987010099');
  await app.fill('E-mail', 'elisa@example.com');
  await app.press('Continuar');

  // The server names the refused field inside a technical text, deep in the error. The app has to
  // turn `newEmail.email` into the word 'e-mail' for the person.
  const reasons = ['newEmail.email must be an email'];
  await sandbox.control('answer', {
    operation: 'Beneficiary_updateDependent',
    data: null,
    errors: [{ extensions: { exception: { response: { message: reasons } } } }],
  });
  await app.press('Enviar convite');
  await app.sees('O campo a seguir não é válido: e-mail');
  // Now the update succeeds and the mail fails, so the next try has to cope with data that are
  // already saved.
  await sandbox.control('answer', { operation: 'Myprofile_sendInvitation', status: 500 });
  await app.press('Enviar convite');
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.press('Cancelar');
  // Leaves the form by one step and returns, to show that the values outlast that.
  await app.press('Voltar');
  await app.press('Continuar');
  assert.equal(await app.field('E-mail').inputValue(), 'elisa@example.com');
  await app.press('Continuar');
  const operation = 'Beneficiary_updateDependent';
  // The answer lacks the person, although the update itself worked. The app must go on and send
  // the mail.
  const held = await sandbox.hold({ operation, failing: [`${operation}.person`] });
  await app.press('Enviar convite');
  await held.asked();
  // Checked only after the request has arrived, because the button is disabled just while the
  // invitation is being sent.
  assert.equal(await app.control('Cancelar').isDisabled(), true);
  await held.letGo();
  await app.sees('Convite enviado com sucesso!');
  // Screen readers would say it in place of the success, because the form below is empty now.
  assert.equal(await app.page.getByText('O e-mail digitado não é válido').count(), 0);

  await app.press('Entendi');
  await app.press('Conta do Elisa Azevedo');
  await app.sees('(11) 98701-0099');
  await app.sees('elisa@example.com');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.sees('Mais');
  const sent = await sandbox.log('mail');
  // A single mail in the log proves that the two failed tries sent none.
  assert.deepEqual(
    sent.map(({ to, name }) => [to, name]),
    [['elisa@example.com', 'ELISA AZEVEDO']],
  );
});

test('the old home opens the invitation for all dependents, and going back works', async ({
  app,
  sandbox,
}) => {
  // The shortcut to the invitations depends on the configuration, so both switches are set before
  // the app opens.
  await sandbox.control('config', {
    shortcuts: { active: true },
    invite_shortcut: { active: true },
  });
  await openOldHome({ app, sandbox }, REGINA);
  await app.press('Convidar');
  for (const name of ['Caio', 'Elisa']) {
    await app.press(`${name} Azevedo`);
    // The form asks for a CPF only in Elisa's case. Caio's begins with the telephone.
    if (name === 'Elisa') await app.fill('Digite o CPF do(a) dependente', ' 736.194.825-19');
    await app.press('PRÓXIMO');
    await app.fill('Digite o telefone do(a) dependente', '11987010099');
    await app.press('PRÓXIMO');
    await app.fill('Digite o e-mail do(a) dependente', `${name}@example.com`);
    await app.press('CONCLUIR');
  }
  const held = await sandbox.hold({ operation: 'Beneficiary_updateDependent' });
  await app.press('Enviar convites');
  await held.asked();
  await app.settle();
  await held.letGo();
  await app.sees('Convite devidamente enviado =)');
  assert.equal((await sandbox.log('mail')).length, 2);
  await app.press('Continuar');
  await app.press('Começar');
  await app.press('Dependentes');
  await app.sees('Elisa@example.com');
  // In the browser this is Android's back key too, as `goBack` presses another control only on
  // iPhones.
  await goBack({ app, sandbox });
  await app.control('Convidar').waitFor();
});
