/*
 * Checks what notices, sheets, dialogs and messages do to the focus, to screen readers and to the
 * controls near them. The first two tests walk through the signed-in app in all places and leave
 * out the focus checks that don't hold on Android. The others run only in a browser, since they
 * need a real keyboard or the position of things on a page. They open the gallery directly, except
 * the one about a medicine, which signs in first.
 */
import assert from 'node:assert/strict';
import { browserTest, test } from './harness';
import { signedIn } from './signIn';

test('screen readers skip what is behind the notice about withdrawals', async ({ app }) => {
  await signedIn(app);
  await app.press('Ver benefícios.');
  await app.press('Trocar Benefício');
  await app.press(/^Saldo livre/);
  await app.press('Saque');
  await app.sees('Como sacar seu saldo?');
  // On Android, a notice like this one doesn't move the focus.
  if (app.place !== 'android') await app.hears(/^Mais liberdade/);
  // The same name was pressed a few steps earlier, so a count of zero can't come from a wrong
  // name. The button must really be out of reach for screen readers.
  assert.equal(await app.control('Trocar Benefício').count(), 0);
  await app.press('Entendi');
  await app.canPress('Trocar Benefício');
});

test('screen readers say what a sheet asks', async ({ app }) => {
  await signedIn(app);
  await app.press('Mais opções.');
  await app.press('Sair');
  await app.hears('Sair do aplicativo');
  await app.press('Cancelar');
  // On Android, a sheet like this one doesn't move the focus.
  if (app.place === 'android') return;
  await app.press('Excluir conta');
  await app.hears('Excluir conta');
});

for (const opener of ['Opções', 'Diálogo com título']) {
  browserTest(
    `"${opener}" keeps the keyboard's focus inside and gives it back`,
    'phones have no gallery',
    async ({ app }) => {
      await app.open('/gallery#Sheets');
      await app.canPress(opener);
      await app.tab.getByRole('button', { name: opener }).press('Enter');
      const dialog = app.tab.getByRole('dialog').last();
      // This function runs inside the page, so it can use `document` but none of the test's own
      // variables.
      const hasFocus = () => Boolean(document.activeElement?.closest('[role=dialog]'));
      await app.until(() => app.tab.evaluate(hasFocus), 'the focus in the dialog');
      // A dialog reacts to the Escape key only after it has faded in.
      await app.tab.waitForFunction(() => document.getAnimations().length === 0);

      const stops = await dialog.getByRole('button').count();
      // Presses Tab once more than there are buttons. With 2 buttons, `presses` takes the values
      // 0, 1 and 2, so the third press has to wrap round inside the dialog instead of leaving it.
      for (let presses = 0; presses <= stops; presses++) {
        await app.tab.keyboard.press('Tab');
        assert.ok(await dialog.locator(':focus').count(), 'the focus left the dialog');
      }
      await app.tab.keyboard.press('Escape');
      await app.page.getByRole('dialog').last().waitFor({ state: 'detached' });
      const focused = () => document.activeElement?.textContent;
      // The focused element is recognised by its text, which must equal the opener's name exactly.
      // The focus may return a little after the dialog is gone, hence the repeated check.
      const isBack = async () => (await app.tab.evaluate(focused)) === opener;
      await app.until(isBack, 'the focus on the button');
    },
  );
}

browserTest(
  'Escape closes a sheet while its field has the focus',
  'phones have no gallery',
  async ({ app }) => {
    await app.open('/gallery#Sheets');
    await app.press('Formulário');
    await app.fill('Nome do cartão', 'Casa');
    await app.tab.keyboard.press('Escape');
    await app.seesNo('Dê um nome ao seu cartão');
  },
);

browserTest(
  "closing a medicine's details gives the focus back to the medicine",
  'phones have no keyboard that moves the focus',
  async ({ app }) => {
    await signedIn(app);
    await app.press('Ver benefícios.');
    await app.press('Buscar medicamentos');
    await app.fill('Buscar medicamento', 'losar');
    await app.press('Losartana Potássica');
    const medicine = app.control(/^Produto losartana potássica, .*100 mg/);
    await medicine.waitFor();
    // Enter is pressed on the medicine itself, so that it has the focus when the details open.
    // Otherwise there would be nothing to give back.
    await medicine.locator.press('Enter');
    await app.sees('80%');
    await app.tab.keyboard.press('Escape');
    // `and` keeps only an element that is both this medicine and focused. Another focused element
    // doesn't count.
    await app.until(() => medicine.locator.and(app.tab.locator(':focus')).isVisible(), 'the focus');
  },
);

browserTest('a message covers nothing beside it', 'phones have no gallery', async ({ app }) => {
  await app.open('/gallery#SnackBars');
  await app.press('addSuccess');
  // This one waits behind the first one, and is wider.
  await app.press('addError');
  await app.control('Tentar').waitFor();
  // Asks the page what lies on top at two points. If a message covered the button, the first point
  // would hit the message, which the button doesn't contain, and `isOnTop` would be false.
  const [isOnTop, isFree] = await app.control('addError').locator.evaluate((button) => {
    const { x, y } = button.getBoundingClientRect();
    return [
      button.contains(document.elementFromPoint(x + 20, y + 20)),
      // The margin of the page, which contains the button, too.
      document.elementFromPoint(2, innerHeight - 20)?.contains(button),
    ];
  });
  assert.ok(isOnTop);
  assert.ok(isFree);
});
