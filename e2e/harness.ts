/**
 * End-to-end tests: the app's production build in a real browser, against a sandbox.
 *
 *     import { test } from './harness';
 *
 *     test('tells that the password is wrong', async ({ app, sandbox }) => {
 *       await sandbox.control('answer', { operation: 'SSO_OAUTH_createToken', status: 500 });
 *       await app.open();
 *       await app.press('Entrar');
 *       await app.sees('Tente novamente');
 *     });
 *
 * Every test gets a new browser profile and fresh data, so the order of tests doesn't matter. Each
 * file has a sandbox and a browser of its own and runs beside the others. Things are found by what
 * a person is told: their role and label or their text. `app.page` is the page itself, for the rest.
 * `signedIn(app, person)` of ./signIn leads to the home.
 *
 * `npm test` runs all files; one of them alone:
 *
 *     npm run e2e -- server-status
 *
 * A test fails on any error the page throws. What the screen showed then is in .cache/e2e.
 */

import { mkdirSync } from 'node:fs';
import { after, before, test as nodeTest } from 'node:test';
import { type Browser, chromium } from 'playwright-core';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { namesKept, provideBrowser } from '../scripts/lib/browser';
import { staticSite } from '../scripts/lib/staticSite';
import { buildWeb } from '../scripts/lib/webBuild';
import { AppPage } from './AppPage';
import { SandboxControl } from './SandboxControl';

interface Tools {
  app: AppPage;
  sandbox: SandboxControl;
}

let sandbox: Sandbox;
let browser: Browser;

before(async () => {
  sandbox = await startSandbox({
    port: 0,
    site: staticSite(process.env.WEB_BUILD ?? (await buildWeb())),
  });
  browser = await chromium.launch({
    executablePath: provideBrowser(),
    args: ['--no-sandbox', '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });
});

after(async () => {
  await browser?.close();
  await sandbox?.close();
});

/** After some of the sign-ins by password the home suggests biometrics, which would be in the way. */
const MANY_TO_COME = '-100';

export function test(name: string, run: (tools: Tools) => Promise<void>): void {
  nodeTest(name, { timeout: 180_000 }, async () => {
    const context = await browser.newContext({
      baseURL: sandbox.origin,
      viewport: { width: 390, height: 844 },
      locale: 'pt-BR',
      timezoneId: 'America/Sao_Paulo',
      reducedMotion: 'reduce',
    });
    await context.addInitScript(namesKept);
    await context.clock.install();
    const app = new AppPage(await context.newPage());
    const control = new SandboxControl(sandbox.origin, () => app.settle());
    await control.reset();
    await control.control('device', { stored: { loginWithPassword: MANY_TO_COME } });
    try {
      await run({ app, sandbox: control });
      if (app.errors.length > 0) throw new Error(`The page threw: ${app.errors.join('\n')}`);
    } catch (error) {
      const picture = `.cache/e2e/${name.replace(/[^\p{L}\d]+/gu, '-')}.png`;
      mkdirSync('.cache/e2e', { recursive: true });
      await app.page.screenshot({ path: picture }).catch(() => undefined);
      console.log(`The screen at the failure of "${name}": ${picture}`);
      for (const thrown of app.errors) console.log(`The page threw: ${thrown}`);
      throw error;
    } finally {
      await context.close();
    }
  });
}
