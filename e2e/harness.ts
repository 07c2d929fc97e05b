/**
 * End-to-end tests: the app as people get it, against a sandbox, in three places: a real browser, an
 * Android phone and an iPhone, whose script engine and native side are stand-ins (see phone/Phone.ts).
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
 * Every test gets a new phone or browser profile and fresh data, so the order of tests doesn't matter.
 * Things are found by what a person is told: their role and label or their text. `signedIn(app, person)`
 * of ./signIn leads to the home.
 *
 * The app's clock stands still but while a test waits for what a person sees (`app.sees`), or for what
 * the services were asked (`sandbox.asked`, `sandbox.log`); `app.page.clock` lets more time pass. What
 * has to happen while an answer is on its way gets its time by `hold`:
 *
 *     const held = await sandbox.hold({ operation: 'Prescription_addPrescription' });
 *     await app.press('Enviar');
 *     await app.sees('Enviando sua receita');
 *     await held.letGo();
 *
 * `npm test` runs all files in all places; one of them alone, everywhere or in one place:
 *
 *     npm run e2e -- server-status
 *     npm run e2e -- server-status --only ios
 *
 * A test of what some places lack says so itself, with the reason: a `browserTest`, whose `app.tab`
 * is Playwright's whole page, or an `androidTest`. `goBack` of ./goBack is Android's back key, or what is
 * pressed on iPhones instead. A test fails on any error that nobody caught, on React's warnings, and on a call that a
 * phone's native side would refuse. What the screen showed then is told with the failure.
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

/** Ends what hangs, on a busy machine, too. */
const LIMIT = 600_000;

/** Runs in all places. */
export function test(name: string, run: Run<AppPage>): void {
  nodeTest(name, { timeout: LIMIT }, () => runIn(place, name, run));
}

/** Runs in a browser alone, for the given reason. */
export function browserTest(name: string, reason: string, run: Run<BrowserPage>): void {
  const skip = placeName !== 'browser' && reason;
  nodeTest(name, { timeout: LIMIT, skip }, () => runIn(browser, name, run));
}

/** Runs on Android phones, one of which the browser plays, for the given reason. */
export function androidTest(name: string, reason: string, run: Run<AppPage>): void {
  const skip = placeName === 'ios' && reason;
  nodeTest(name, { timeout: LIMIT, skip }, () => runIn(place, name, run));
}

const placeName = process.env.E2E_PLACE ?? 'browser';

let sandbox: Sandbox;
let browser: Place<BrowserPage>;
let place: Place;

// Each place loads only what it needs, since all of it takes long.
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

/** After some of the sign-ins by password the home suggests biometrics, which would be in the way. */
const MANY_TO_COME = '-100';

async function runIn<App extends AppPage>(where: Place<App>, name: string, run: Run<App>) {
  // What this test does with the phone would reach the one before while that is still connected.
  while (sandbox.world.events.listenerCount('press') > 0) await pause(1);
  const { app, faults, describe, end } = await where.visit();
  const stopFollowing = letServicesFollow(app.now);
  const control = new SandboxControl(sandbox.origin, app);
  await control.reset();
  await control.control('device', { stored: { loginWithPassword: MANY_TO_COME } });
  try {
    await run({ app, sandbox: control });
    if (faults().length > 0) throw new Error('The test went well, but not all in the app');
  } catch (error) {
    console.log(`The screen at the failure of "${name}": ${await describe(name)}`);
    for (const fault of faults()) console.log(`Nobody caught: ${fault}`);
    throw error;
  } finally {
    stopFollowing();
    await end();
  }
}
