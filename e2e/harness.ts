/**
 * The end-to-end tests run the whole app against a sandbox in three places: a real browser, an Android
 * phone and an iPhone. The phones are simulated, as phone/Phone.ts explains.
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
 * Every test gets a new phone or browser profile and new data, so the order of tests doesn't matter.
 * Tests find things by their text, or by the role and label that screen readers use. `signedIn` from
 * ./signIn opens the home.
 *
 * The app's clock stands still until a test waits for something on the screen (`app.sees`) or for requests
 * (`sandbox.asked`, `sandbox.log`). `app.page.clock` lets more time pass. To test what happens before an
 * answer arrives, hold the answer back:
 *
 *     const held = await sandbox.hold({ operation: 'Prescription_addPrescription' });
 *     await app.press('Enviar');
 *     await app.sees('Enviando sua receita');
 *     await held.letGo();
 *
 * `npm test` runs all files in all places. To run one file, in all places or in one place:
 *
 *     npm run e2e -- server-status
 *     npm run e2e -- server-status --only ios
 *
 * If a test can't run in all places, use `browserTest` or `androidTest` and give the reason. In a
 * `browserTest`, `app.tab` is Playwright's page. `goBack` from ./goBack presses Android's back key, or
 * another control on iPhones. A test also fails if an error is not caught, if React warns, or if a phone's
 * native side would refuse a call. Each failure comes with a description of the screen.
 */

import { after, before, test as nodeTest } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { staticSite } from '../scripts/lib/staticSite';
import { buildWeb } from '../scripts/lib/webBuild';
import type { AppPage } from './AppPage';
import type { BrowserPage } from './browser/BrowserPage';
import type { Place } from './Place';
import { SandboxControl } from './SandboxControl';
import { letServicesFollow } from './servicesTime';

type Run<App extends AppPage> = (tools: { app: App; sandbox: SandboxControl }) => Promise<void>;

/** The time limit of a test. It is long because the machine may be busy. */
const LIMIT = 600_000;

/** Defines a test that runs in all places. */
export function test(name: string, run: Run<AppPage>): void {
  nodeTest(name, { timeout: LIMIT }, () => runIn(place, name, run));
}

/** Defines a test that runs only in a browser, and says why. */
export function browserTest(name: string, reason: string, run: Run<BrowserPage>): void {
  const skip = placeName !== 'browser' && reason;
  nodeTest(name, { timeout: LIMIT, skip }, () => runIn(browser, name, run));
}

/** Defines a test that does not run on iPhones, and says why. The browser simulates an Android phone. */
export function androidTest(name: string, reason: string, run: Run<AppPage>): void {
  const skip = placeName === 'ios' && reason;
  nodeTest(name, { timeout: LIMIT, skip }, () => runIn(place, name, run));
}

const placeName = process.env.E2E_PLACE ?? 'browser';

let sandbox: Sandbox;
let browser: Place<BrowserPage>;
let place: Place;

// Each place loads only the modules that it needs, because loading all of them takes long.
before(async () => {
  if (placeName === 'android' || placeName === 'ios') {
    const { openPhones }: typeof import('./phone/openPhones') = require('./phone/openPhones');
    sandbox = await startSandbox({ port: 0 });
    place = await openPhones(placeName, sandbox.world);
    return;
  }
  const { openBrowser }: typeof import('./browser/openBrowser') = require('./browser/openBrowser');
  sandbox = await startSandbox({ port: 0, site: staticSite(await buildWeb()) });
  browser = await openBrowser(sandbox.world);
  place = browser;
});

after(async () => {
  await place?.close();
  await sandbox?.close();
});

/** The home suggests biometrics after a number of sign-ins. This value keeps tests from reaching it. */
const MANY_TO_COME = '-100';

async function runIn<App extends AppPage>(where: Place<App>, name: string, run: Run<App>) {
  // Waits until the last test's phone has disconnected. Otherwise it would receive this test's changes.
  while (sandbox.world.events.listenerCount('press') > 0) await pause(1);
  const { app, faults, describe, end } = await where.visit();
  const stopFollowing = letServicesFollow(app.now);
  const control = new SandboxControl(sandbox.origin, app);
  await control.reset();
  await control.control('device', { stored: { loginWithPassword: MANY_TO_COME } });
  try {
    await run({ app, sandbox: control });
    if (faults().length > 0) throw new Error('The test passed, but the app had errors');
  } catch (error) {
    console.log(`The screen at the failure of "${name}": ${await describe(name).catch(String)}`);
    for (const fault of faults()) console.log(`The app's error: ${fault}`);
    throw error;
  } finally {
    stopFollowing();
    await end();
  }
}
