import assert from 'node:assert/strict';
import { browserTest, test } from './harness';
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

browserTest(
  'a digit in the middle of the CPF can be corrected',
  'phones keep the cursor in its place themselves',
  async ({ app }) => {
    await openSignIn(app);
    await app.fill('E-mail ou CPF', '52998224726');
    const press = (key: string) => app.field('E-mail ou CPF').locator.press(key);
    for (let digit = 0; digit < 5; digit += 1) await press('ArrowLeft');
    // The first key removes the point, which the mask puts back.
    for (const key of ['Backspace', 'Backspace', '1']) await press(key);
    assert.equal(await app.field('E-mail ou CPF').inputValue(), '529.981.247-26');
  },
);
