/*
 * Holds back or refuses the script that the lazy screens share and checks what the user still
 * gets. The routes are set before the app opens, so requests made during the start are caught as
 * well.
 */
import assert from 'node:assert/strict';
import { browserTest } from './harness';

const shared = /\/__common-\w+\.js$/;

browserTest(
  'the first screen does not load the code that lazy screens share',
  'phones load all code at the start',
  async ({ app }) => {
    let arrive = () => {};
    const arrived = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    await app.tab.route(shared, async (route) => {
      await arrived;
      await route.continue();
    });
    await app.open();
    // The shared script is still held here. If the first screen needed it, this button could not
    // work and the test would hang before arrive().
    await app.press('Entrar');
    await app.control('Entrar').waitFor({ state: 'detached' });
    arrive();
    await app.sees('Acessar conta');
  },
);

browserTest(
  'a screen whose code could not be loaded can be loaded again',
  'phones load all code at the start',
  async ({ app }) => {
    let refused = 0;
    await app.tab.route(shared, (route) => {
      refused += 1;
      return route.abort();
    });
    await app.open();
    await app.press('Entrar');
    await app.sees(/erro de conexão/);
    await app.tab.unroute(shared);
    await app.press('Tentar novamente');
    await app.sees('Acessar conta');
    assert.ok(refused > 0);
  },
);
