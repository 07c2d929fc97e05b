/*
 * Tests the ways back into an account: a new password after a facial check, instructions by
 * e-mail, and the unlocking of a blocked account. The tests reach the recovery from the sign-in
 * screen, mostly after a wrong password, and use single faults to make a step fail before the same
 * step succeeds. They also check that messages disappear once they no longer apply, and that no
 * request goes out too early.
 */
import assert from 'node:assert/strict';
import type { AppPage } from './AppPage';
import { goThroughFacialCheck } from './facialCheck';
import { test } from './harness';
import { openSignIn, signIn } from './signIn';

const ana = '529.982.247-25';
const otavio = '365.214.789-82';
const ligia = '741.963.258-82';

/**
 * Needs the sign-in screen in front. The field gets digits only, so 529.982.247-25 is typed as
 * 52998224725.
 */
async function searchAccount(app: AppPage, cpf: string): Promise<void> {
  await app.press('Esqueci a senha');
  await app.fill('Campo para inserir o CPF', cpf.replace(/\D/g, ''));
  await app.press('Botão buscar minha conta');
}

test('sets a new password after a refused and an accepted facial check', async ({
  app,
  sandbox,
}) => {
  await openSignIn(app);
  await signIn(app, otavio, 'errada');
  await app.sees('Senha ou usuário incorreto');
  // Spoils the result of the first facial check. The fault is then used up, so the second check
  // leads on to the new password.
  await sandbox.control('answer', { operation: 'user', errors: [{ message: 'later' }] });
  await searchAccount(app, otavio);
  await app.press('Botão confirmar identidade');
  await goThroughFacialCheck(app);
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.press('Botão confirmar identidade');
  await goThroughFacialCheck(app);
  await app.sees('Crie uma nova senha');
  // The password has 11 characters, so three in a row make 33, above the limit of 30.
  await app.fill('Campo para inserir sua nova senha', 'Nova@Senha1'.repeat(3));
  await app.sees('Use no máximo 30 caracteres na senha');
  await app.fill('Campo para inserir sua nova senha', 'Nova@Senha1');
  await app.fill('Campo para inserir sua senha novamente', 'Nova@Senha');
  await app.sees('Senhas não conferem');
  await app.fill('Campo para inserir sua senha novamente', 'Nova@Senha1');
  // This answer carries no error, only a status of null. The app has to look at the status to
  // notice that the password was not changed.
  const notSet = { updateUser: { status: null } };
  await sandbox.control('answer', { operation: 'updateUserPassword', data: notSet });
  await app.press('Botão alterar senha');
  await app.sees('Ooops, algo deu errado! Tente novamente mais tarde.');
  await app.press('Botão alterar senha');
  await app.sees('Sua nova senha foi criada!');
  await app.press('Botão entrar no app');
  await app.seesNo('Senha ou usuário incorreto');
  await signIn(app, otavio, 'Nova@Senha1');
  await app.sees('Mais');
});

test('sends instructions by e-mail, and sends them again after failed captchas', async ({
  app,
  sandbox,
}) => {
  await openSignIn(app);
  await signIn(app, ana, 'errada');
  await app.sees('Senha ou usuário incorreto');
  await searchAccount(app, ana);
  await app.press('Recuperar por e-mail');
  await sandbox.control('device', { captcha: 'expired' });
  await app.press('Enviar');
  await app.sees('O token expirou. Por favor tente novamente.');
  await sandbox.control('device', { captcha: 'closed' });
  await app.press('Enviar');
  // Closing the captcha brings no message to wait for, so the test waits for the button instead.
  await app.control('Enviar').waitFor();
  await sandbox.control('device', { captcha: 'error' });
  await app.press('Enviar');
  await app.sees('Ocorreu um problema com a verificação. Por favor tente novamente.');
  // An expired, a closed and a failed captcha must all end before the request for the e-mail.
  assert.equal((await sandbox.requests('SendRecoveryPassword')).length, 0);

  await sandbox.control('device', { captcha: 'token' });
  await app.press('Enviar');
  await app.sees(/a\*+a@example\.com/);
  await app.press('Reenviar instruções');
  await app.sees('Reenviar instruções');
  // One request from 'Enviar' and one from 'Reenviar instruções'.
  assert.equal((await sandbox.requests('SendRecoveryPassword')).length, 2);

  // People who go back meanwhile are told the result where they are.
  const held = await sandbox.hold({ operation: 'SendRecoveryPassword' });
  await app.press('Reenviar instruções');
  // Waits until the request has reached the sandbox, so that the person really goes back while it
  // is under way.
  await held.asked();
  await app.press('Voltar');
  await held.letGo();
  await app.sees('Em até 5 minutos você receberá por e-mail as instruções para recuperar a senha.');
  await app.sees('Encontramos sua conta!');
  await app.press('Enviar');
  await app.press('Ok, entendi');
  await app.sees('Acessar conta');
  await app.seesNo('Senha ou usuário incorreto');
});

test('shows why an account cannot be recovered', async ({ app, sandbox }) => {
  await openSignIn(app);
  // The check digits for nine ones are 11, so a CPF that ends in 12 is invalid.
  await searchAccount(app, '111.111.111-12');
  await app.sees('Digite um CPF válido');
  // Replaces the CPF on the search page that is already open, whereas searchAccount comes from the
  // sign-in screen.
  const search = async (cpf: string) => {
    await app.fill('Campo para inserir o CPF', cpf.replace(/\D/g, ''));
    await app.press('Botão buscar minha conta');
  };
  // The first CPF belongs to no company. The account of the second CPF is blocked.
  await search('390.533.447-05');
  await app.press('Entendi');
  await search('135.792.468-28');
  await app.sees('Acesso bloqueado');
  await sandbox.control('device', { online: false });
  await search(ana);
  await app.sees('Ooops, erro de conexão! Verifique sua conexão com a internet.');
  // This message belonged to the other person.
  await app.seesNo('Acesso bloqueado');
});

test('the third wrong password blocks the account, and a facial check unlocks it', async ({
  app,
  sandbox,
}) => {
  await sandbox.control('device', { biometrics: 'refuse', stored: { biometryActive: 'true' } });
  await openSignIn(app);
  // One wrong password is enough here, so the account is a single try away from being blocked when
  // the test begins.
  await signIn(app, ligia, 'Errada123');
  await app.sees('Sua conta está bloqueada temporariamente.');
  await sandbox.control('liveness', { result: 'failed' });
  await app.press('Desbloquear acesso');
  await app.press('Voltar');
  // A failed facial check must leave the account blocked and the way to another try open.
  await app.sees('Sua conta está bloqueada temporariamente.');
  await sandbox.control('liveness', { result: 'approved' });
  await app.press('Desbloquear acesso');
  await goThroughFacialCheck(app);
  await app.sees('Acesso desbloqueado com sucesso');
  // From here on the phone would accept the biometrics, so it is up to the app not to use them
  // before the password.
  await sandbox.control('device', { biometrics: 'pass' });
  await app.press('Fazer Login');
  await app.press('Entrar');
  // They would open the account of the phone's last person.
  await app.canPress('Entrar com biometria');
  // No session may be renewed without the password, even though biometrics are stored as active.
  assert.equal((await sandbox.requests('SSO_OAUTH_refreshToken')).length, 0);
  await signIn(app, ligia);
  await app.sees('Mais');
});
