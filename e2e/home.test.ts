/*
 * Checks the home after signing in: whose data it shows, how it recovers from balances that don't
 * load, the password before the cards, and the suggestion of biometrics. Balances are hidden until
 * the eye is pressed, so tests that look for amounts press it first. The table of people drives
 * the first test, which signs them in and out one after another on a single phone.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { openSignIn, signedIn, signIn, signOut } from './signIn';

const eye = /^Seu saldo está/;

/** For each person: the texts that the home shows once the balances are visible, and texts of other people. */
const homes: [login: string, greeting: string, sees: string[], seesNo: string[]][] = [
  [
    'ana.moreira@example.com',
    'Olá, Ana',
    ['Saldo', 'R$ 698,45', 'R$ 246,00', 'Kellmark', 'Restaurante Sabor da Vila', 'Compre aqui'],
    ['Ative agora seu cartão'],
  ],
  [
    'norberto.reis@example.com',
    'Olá, Norberto',
    ['Ative agora seu cartão', 'R$ 720,00', 'Você ainda não fez nenhuma transação.'],
    ['Saldo', 'Kellmark', 'Compre aqui', 'R$ 698,45'],
  ],
  ['olivia.santana@example.com', 'Olá, Olívia', ['Saldo'], ['Últimas transações', 'R$ 720,00']],
  [
    'silvia.farias@example.com',
    'Olá, Sílvia',
    ['Anual:', 'R$ 1.310,50', 'Saldo: Programa Diabetes - Serra Azul'],
    ['Últimas transações'],
  ],
  [
    'paulo.tavares@example.com',
    'Olá, Paulo',
    ['Saldo', 'Você ainda não fez nenhuma transação.'],
    ['Anual:', 'Restaurante Sabor da Vila'],
  ],
];

test('shows each person on the same phone their own benefits', async ({ app, sandbox }) => {
  await openSignIn(app);
  // The order matters: what the phone kept from one person would show up for the next. 'R$
  // 698,45', for example, must be there for Ana and gone for Norberto, who follows her.
  for (const [login, greeting, shown, absent] of homes) {
    await signIn(app, login);
    await app.sees(greeting);
    // The eye is pressed anew for each person, so the balances have to be hidden again after every
    // sign-in.
    await app.press(eye);
    for (const text of shown) await app.sees(text);
    for (const text of absent) await app.seesNo(text);
    await signOut(app, sandbox);
    // The login of the last person must not stay in the field for the next one.
    assert.equal(await app.field('E-mail ou CPF').inputValue(), '');
  }
});

test('shows which balances could not be loaded, and loads them again', async ({ app, sandbox }) => {
  const operation = 'VornaWallet_balanceAccountGroups';
  // Two requests fail, yet the test presses the retry button once and expects the balance after
  // it.
  await sandbox.control('answer', { operation, status: 500, times: 2 });
  await signedIn(app);
  await app.sees('Não foi possível carregar os saldos do seu cartão.');
  await app.press(eye);
  await app.press(/Tentar novamente$/);
  await app.sees('R$ 698,45');
});

test('opens the cards after the right password', async ({ app }) => {
  await signedIn(app);
  await app.press('Meus cartões');
  await app.hears('Digite a senha do aplicativo');
  // The wrong password uses up one of three tries and leaves the sheet open, so the right one can
  // follow in the same field.
  await app.fill('Senha do aplicativo', 'Errada123');
  await app.press('Próximo');
  await app.sees('Credenciais inválidas, tente novamente - tentativa 1 de 3');
  await app.fill('Senha do aplicativo', 'Senha123');
  await app.press('Próximo');
  await app.seesNo('Digite a senha do aplicativo');
  await app.seesNo('Benefício');
});

test('suggests biometrics after the first sign-in by password', async ({ app, sandbox }) => {
  // Replaces the low count that the harness stores before every test. This must happen before
  // signing in, or the suggestion would stay away.
  await sandbox.control('device', { stored: { loginWithPassword: null } });
  await signedIn(app);
  await app.press('Agora não');
  await app.seesNo('Agora não');
  await signOut(app, sandbox);
  await signIn(app, 'ana.moreira@example.com');
  await app.press(eye);
  // After two sign-ins there may be just one view of the suggestion, with a count of 1. A second
  // entry would mean that it came back although the person had declined.
  const events = await sandbox.log('event');
  const nudges = events.filter(({ name }) => String(name).startsWith('biometric_nudge_'));
  assert.deepEqual(
    nudges
      .filter(({ name }) => name === 'biometric_nudge_view')
      .map(({ parameters }) => parameters),
    [{ password_prompt_count: '1' }],
  );
});
