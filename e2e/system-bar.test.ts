/*
 * Measures in a low browser window whether the end of a screen can be brought above the system's
 * bar. `shorten` sets the window's height and the inset of the bar. `roomBelow` then runs inside
 * the page, scrolls everything around a view to its end and gives the space left below the view,
 * which the tests compare with the height of what covers it.
 */
import assert from 'node:assert/strict';
import type { BrowserPage } from './browser/BrowserPage';
import { browserTest } from './harness';
import { openRefunds, startRefund } from './refundSteps';
import { openSignIn, signedIn, signIn } from './signIn';

/** The height of the bar with Android's three buttons, which lies above the app. */
const BAR = 48;

browserTest(
  "the end of each screen can be scrolled above the system's bar",
  'the simulated phones measure no views',
  async ({ app }) => {
    const { tab } = app;
    // Short enough that every screen has to be scrolled.
    await shorten(app, 480);

    await openSignIn(app);
    await app.sees('Acessar conta');
    assert.ok((await app.control('Entrar').locator.evaluate(roomBelow)) >= BAR);
    await signIn(app, 'ana.moreira@example.com');

    await app.press('Mais opções.');
    await app.sees(/^Versão/);
    const bar = await tab.getByRole('tablist').boundingBox();
    // The tab bar covers the end of this screen, so its height is taken off: a text that ends 110
    // above the window's end, over a tab bar of 90, has 20 left. A gap of 48 or more fails too, as
    // room for the system's bar would be wasted there.
    const above = (await tab.getByText(/^Versão/).evaluate(roomBelow)) - (bar?.height ?? 0);
    assert.ok(above >= 0 && above < BAR, `${above} points above the tab bar`);

    await app.press(/^Fale conosco/);
    await app.sees('Verificar');
    assert.ok((await app.control('Verificar').locator.evaluate(roomBelow)) >= BAR);
    await app.press('Voltar');

    await app.press('Compre aqui');
    await app.seesInPage('Mais procurados');
    // Exactly the bar's height: the shop's page neither reaches under the bar nor leaves a gap
    // above it.
    assert.equal(await tab.locator('iframe').evaluate(roomBelow), BAR);
  },
);

browserTest(
  'on a low screen nothing covers the button that repeats a failed load',
  'the simulated phones measure no views',
  async ({ app, sandbox }) => {
    await shorten(app, 560);
    await signedIn(app, 'paulo.tavares@example.com');
    await sandbox.control('device', { online: false });
    await openRefunds(app);
    await app.sees('Não foi possível carregar seus reembolsos');
    // A locator looks for its element at each use, so this one also finds the button of the list
    // that fails later.
    const retry = app.control('Tentar novamente').locator;
    const start = await app.control('pedir reembolso').locator.boundingBox();
    // The refund button floats over the list. If its top is at 460, the retry button must end at
    // least 560 - 460 = 100 above the window's end.
    assert.ok((await retry.evaluate(roomBelow)) >= 560 - (start?.y ?? 0));

    await sandbox.control('device', { online: true });
    await app.press('Tentar novamente');
    await startRefund(app);
    await sandbox.control('device', { online: false });
    await app.press('Motivos');
    await app.sees('Não foi possível carregar a lista');
    assert.ok((await retry.evaluate(roomBelow)) >= BAR);
  },
);

async function shorten({ tab }: BrowserPage, height: number) {
  // Works in Chromium only, as other browsers offer no such session.
  const devTools = await tab.context().newCDPSession(tab);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: BAR } });
  await tab.setViewportSize({ width: 390, height });
}

/** Scrolls to the end of the screen, and gives how far above the window's end the view then ends. */
function roomBelow(view: Element): number {
  // The page gets only this function's source, so it can use nothing else from this file. The
  // browser cuts `scrollTop` to the furthest possible position.
  for (let part = view.parentElement; part; part = part.parentElement) {
    part.scrollTop = part.scrollHeight;
  }
  return innerHeight - view.getBoundingClientRect().bottom;
}
