// Measures how quick the app is. Compares its first screen with an empty screen that uses the same
// libraries, and with an app that has more features. Also measures the database with thousands of
// notifications. This script only prints numbers. It never fails because of them.

import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type Browser, chromium, type LaunchOptions, type Page } from 'playwright-core';
import { startSandbox } from '../sandbox/server';
import { findBrowser, namesKept, provideBrowser } from './lib/browser';
import { staticSite } from './lib/staticSite';
import { buildWeb, exportWeb } from './lib/webBuild';

const rounds = 9;
const moreStacks = 10;

async function main(): Promise<void> {
  provideBrowser();
  const options = { executablePath: findBrowser(), args: ['--no-sandbox'] };
  const browser = await chromium.launch(options);
  const app = await startSandbox({ port: 0, site: staticSite(await buildWeb()) });
  const grown = await startSandbox({ port: 0, site: staticSite(await buildGrownApp()) });
  const pages = await servePages();

  const loads: Loads = { app: [], grown: [], empty: [] };
  // The first round does not count, because the browser and the servers are still slow then.
  for (let round = 0; round <= rounds; round += 1) {
    const ofApp = await load(browser, app.origin, 'button, [role=button]');
    const ofGrown = await load(browser, grown.origin, 'button, [role=button]');
    const ofEmpty = await load(browser, pages.origin, 'h1, [role=heading]');
    if (round === 0) continue;
    loads.app.push(ofApp);
    loads.grown.push(ofGrown);
    loads.empty.push(ofEmpty);
  }
  console.log(
    `${' '.repeat(42)}    app   with ${moreStacks} more stacks   empty   ratio (aim: at most 1.25)`,
  );
  compare('compressed script before first screen, kB', loads, ({ bytes }) => bytes / 1000);
  compare('time until it can be used, ms            ', loads, ({ ready }) => ready);
  // This number hardly changes when the machine is busy with other work.
  compare('processor time of the page until then, ms', loads, ({ work }) => work);
  await browser.close();

  console.log('\n5,000 stored notifications, ms (aim: a few tens for the first three)');
  for (const [action, times] of Object.entries(await notifications(options, pages.origin))) {
    console.log(`${action.padEnd(41)} ${median(times).toFixed(0).padStart(7)}`);
  }
  await app.close();
  await grown.close();
  pages.close();
}

type Loads = Record<'app' | 'grown' | 'empty', Load[]>;

interface Load {
  /** The compressed size of all scripts that were loaded before the screen could be used, in bytes. */
  bytes: number;
  /** How many milliseconds passed before the screen could be used. */
  ready: number;
  /** How many milliseconds the page's main thread worked before the screen could be used. */
  work: number;
}

async function load(browser: Browser, address: string, landmark: string): Promise<Load> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  context.setDefaultTimeout(120_000);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.addInitScript(namesKept);
  await page.addInitScript(noteWhenReady, landmark);
  await page.goto(address, { waitUntil: 'commit' });
  const ready = await (
    await page.waitForFunction(() => Reflect.get(window, 'readyAt'))
  ).jsonValue();
  const { metrics } = await devTools.send('Performance.getMetrics');
  const work = 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  const bytes = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter((entry) => entry instanceof PerformanceResourceTiming)
        .filter(({ name, responseEnd }) => /\.js$/.test(name) && responseEnd <= until)
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    ready,
  );
  await context.close();
  return { bytes, ready, work };
}

function noteWhenReady(landmark: string): void {
  const look = () => {
    const found = document.querySelector(landmark);
    if (found?.checkVisibility()) Object.assign(window, { readyAt: performance.now() });
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/** Measures with a browser profile on disk, as people have. Files are slower in private windows. */
async function notifications(
  options: LaunchOptions,
  origin: string,
): Promise<Record<string, number[]>> {
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  const context = await chromium.launchPersistentContext(profile, options);
  const page = await context.newPage();
  await openMeasurements(page, origin);
  await page.evaluate('fillNotifications()');
  const all: Record<string, number[]> = {};
  for (let round = 0; round < rounds; round += 1) {
    await openMeasurements(page, origin);
    const times = await page.evaluate<Record<string, number>>('measureNotifications()');
    for (const [action, time] of Object.entries(times))
      all[action] = [...(all[action] ?? []), time];
  }
  await context.close();
  rmSync(profile, { recursive: true, force: true });
  return all;
}

async function openMeasurements(page: Page, origin: string): Promise<void> {
  await page.goto(`${origin}/notifications`);
  await page.waitForFunction('globalThis.measureNotifications');
}

/** Builds and serves the pages in scripts/bench/pages in the same way as the app. */
async function servePages(): Promise<{ origin: string; close: () => void }> {
  const folder = '.cache/bench';
  await exportWeb(folder, 'scripts/bench/pages');
  const server = createServer(staticSite(folder));
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  return { origin: `http://localhost:${port}`, close: () => server.close() };
}

/** Builds the app with ten more copies of a stack. The first screen should not become slower by them. */
async function buildGrownApp(): Promise<string> {
  const [copy, output] = ['.cache/bench/grown', '.cache/bench/grown-build'];
  rmSync(copy, { recursive: true, force: true });
  const left = ['.cache', '.expo', '.git', 'android', 'dist', 'ios', 'node_modules'];
  for (const part of readdirSync('.').filter((name) => !left.includes(name))) {
    cpSync(part, join(copy, part), { recursive: true });
  }

  const table = join(copy, 'src/root/navigators.ts');
  const start = 'export const navigators = {';
  const stacks = Array.from({ length: moreStacks }, (_, index) => {
    cpSync('src/modules/prescription', join(copy, `src/modules/more-${index}`), {
      recursive: true,
    });
    return `'more-${index}': lazyScreen(() => import('@/modules/more-${index}/Navigator'), 'PrescriptionNavigator'),`;
  });
  writeFileSync(table, readFileSync(table, 'utf8').replace(start, [start, ...stacks].join('\n')));
  // The copy uses the packages of this project.
  const config = join(copy, 'metro.config.js');
  const own = readFileSync(config, 'utf8');
  const packages = JSON.stringify(resolve('node_modules'));
  writeFileSync(config, `${own}\nmodule.exports.watchFolders = [${packages}];\n`);
  try {
    await exportWeb(output, copy);
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
  return output;
}

function compare(what: string, loads: Loads, of: (load: Load) => number) {
  const [app, grown, empty] = [loads.app, loads.grown, loads.empty].map((all) =>
    median(all.map(of)),
  ) as [number, number, number];
  const numbers = [app.toFixed(0), grown.toFixed(0), empty.toFixed(0), (app / empty).toFixed(2)];
  const [first = '', second = '', third = '', ratio = ''] = numbers;
  console.log(
    `${what} ${first.padStart(7)} ${second.padStart(21)} ${third.padStart(7)} ${ratio.padStart(7)}`,
  );
}

function median(values: number[]): number {
  return values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN;
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
