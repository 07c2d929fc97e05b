/*
 * Checks the ways to reach support: phone numbers, mail, the test of the connection and the
 * message form. Each test first tells the sandbox which answers should fail, then uses the app,
 * and in the end reads from the sandbox's log what the app opened, showed or sent. The last two
 * tests enter the contact page by a push message instead of the menu.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { openByPush } from './openByPush';
import { signedIn } from './signIn';

test('all contact channels open, and the connection can be tested', async ({ app, sandbox }) => {
  await signedIn(app);
  await app.press('Mais opções.');
  await app.press(/^Fale conosco/);
  await app.sees('Demais localidades');
  // Several buttons share this label, so the first and the last are clicked by position. The log
  // must list the two numbers in the order of the clicks.
  const call = app.page.getByRole('button', { name: 'Ligar agora' });
  await call.first().click();
  await call.last().click();
  const opened = await sandbox.log('opened');
  const dialler = app.place === 'ios' ? 'telprompt' : 'tel';
  assert.deepEqual(
    opened.map(({ url }) => url),
    [`${dialler}:4000%200000`, `${dialler}:0800%20000%200000`],
  );

  // Only one request fails. The second check therefore succeeds without another order to the
  // sandbox.
  await sandbox.control('answer', { path: '/oauth/access_token', status: 500 });
  await app.press('Verificar');
  await app.sees('error');
  await app.press('Verificar novamente');
  await app.seesNo('error');
  await app.seesNo('Verificar novamente');
});

test('some companies have their own contact channels', async ({ app, sandbox }) => {
  await openByPush({ app, sandbox }, 'profile/contact-us', '90461735261');
  await app.sees('Caso tenha outras dúvidas, acesse nossos canais de atendimento');
  await app.press(/^E-mail/);
  const [mail] = await sandbox.log('opened');
  assert.equal(mail?.url, 'mailto:beneficios@quelba.example');
});

test('a message to support stays in the form until it has been accepted', async ({
  app,
  sandbox,
}) => {
  // Gives `Myprofile_motives.0.description` up to `Myprofile_motives.3.description`, with the one
  // at 0 kept apart as `first`.
  const [first, ...others] = [0, 1, 2, 3].map((at) => `Myprofile_motives.${at}.description`);
  // Prepares three answers in a row: none at all, one without any of the four descriptions, and
  // one without the first only. The two presses of 'Tentar novamente' use up the first two, and
  // the third is good enough for the form.
  for (const failure of [{ status: 500 }, { failing: [first, ...others] }, { failing: [first] }]) {
    await sandbox.control('answer', { operation: 'Myprofile_motives', ...failure });
  }
  await openByPush({ app, sandbox }, 'profile/contact-us');
  await app.press(/^Envie uma mensagem/);
  await app.press('Tentar novamente');
  await app.press('Tentar novamente');
  await app.fill('Mensagem', 'Perdi meu cartão.');
  await app.press('Enviar');
  const [alert] = await sandbox.log('alert');
  // The message is filled in but no motive is chosen, so the alert must end with the motive alone.
  assert.match(String(alert?.message), /: \n motivo$/);

  await app.press('Problemas com o cartão');
  // A refusal can be a failed request or a successful one with null as its result. The app must
  // show the same error for both.
  for (const refusal of [{ status: 500 }, { data: { Myprofile_createTicket: null } }]) {
    await sandbox.control('answer', { operation: 'Myprofile_createTicket', ...refusal });
    await app.press('Enviar');
    await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  }
  // Here just the ticket's status is missing from the answer. The ticket exists, so the app must
  // report success.
  const accepted = { failing: ['Myprofile_createTicket.status'] };
  await sandbox.control('answer', { operation: 'Myprofile_createTicket', ...accepted });
  await app.press('Enviar');
  await app.sees('Tudo certo, abrimos um chamado.');
  await app.sees('Fale conosco');
  const tickets = await sandbox.log('ticket');
  assert.deepEqual(
    tickets.map(({ message, motiveId }) => [message, motiveId]),
    [['Perdi meu cartão.', '2']],
  );
});
