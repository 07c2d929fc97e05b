import assert from 'node:assert/strict';
import { test } from './harness';
import { signedIn } from './signIn';

const REGINA = '90461735261';

test('a dependent is invited once the data are right, and nothing typed is lost', async ({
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
  await app.fill('CPF', '73619482519');
  await app.fill('Telefone', '11987010099');
  await app.fill('E-mail', 'elisa@example.com');
  await app.press('Continuar');

  const reasons = ['newEmail.email must be an email'];
  await sandbox.control('answer', {
    operation: 'Beneficiary_updateDependent',
    data: null,
    errors: [{ extensions: { exception: { response: { message: reasons } } } }],
  });
  await app.press('Enviar convite');
  await app.sees('O campo a seguir não é válido: e-mail');
  await sandbox.control('answer', { operation: 'Myprofile_sendInvitation', status: 500 });
  await app.press('Enviar convite');
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.press('Enviar convite');
  await app.sees('Convite enviado com sucesso!');

  await app.press('Entendi');
  await app.press('Conta do Elisa Azevedo');
  await app.sees('(11) 98701-0099');
  await app.sees('elisa@example.com');
  await app.press('Voltar');
  await app.press('Voltar');
  await app.sees('Mais');
  const sent = await sandbox.log('mail');
  assert.deepEqual(
    sent.map(({ to }) => to),
    ['elisa@example.com'],
  );
});
