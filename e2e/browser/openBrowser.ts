/*
 * Launches one Chromium and returns a place whose visits share it, while each visit gets a context
 * of its own, with separate storage and clock. The scripts and the clock go into the context
 * before its page exists, so they are ready before the app's code runs. The same start time goes
 * to the clock and to `BrowserPage`, which counts on from there by itself.
 */
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import type { World } from '../../sandbox/world';
import { findBrowser, namesKept } from '../../scripts/lib/browser';
import type { Place } from '../Place';
import { startTime } from '../startTime';
import { BrowserPage } from './BrowserPage';
import { watchDatabase } from './databaseWork';
import { watchTaps } from './ignoredTaps';

/** Reads the answers to all requests. Otherwise the browser would not tell that a request has ended. */
const readAllAnswers = () => {
  const { fetch } = globalThis;
  // The app gets its answer without waiting for the copy. Reading a clone leaves the body of the
  // real answer unread for the app, and a failure of the copy is dropped because nobody uses its
  // content.
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    answer
      .clone()
      .arrayBuffer()
      .catch(() => undefined);
    return answer;
  };
};

/** Opens a browser of a phone's size. The given services also serve the app. */
export async function openBrowser(
  services: World,
  deviceScaleFactor = 1,
): Promise<Place<BrowserPage>> {
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ['--no-sandbox', '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });
  return {
    async visit() {
      const context = await browser.newContext({
        baseURL: services.origin,
        viewport: { width: 390, height: 844 },
        deviceScaleFactor,
        locale: 'pt-BR',
        timezoneId: 'America/Sao_Paulo',
        reducedMotion: 'reduce',
        permissions: ['clipboard-write'],
      });
      await context.addInitScript(namesKept);
      await context.addInitScript(readAllAnswers);
      await context.addInitScript(watchTaps);
      await context.addInitScript(watchDatabase);
      const now = startTime();
      await context.clock.install({ time: now });
      await context.clock.pauseAt(now);
      const page = await context.newPage();
      const network = await context.newCDPSession(page);
      // Without this, the session sends no network events, `lastNews` in `BrowserPage` stays
      // infinite and `hear` never waits.
      await network.send('Network.enable');
      const app = new BrowserPage(page, services, network, now);
      return {
        app,
        faults: () => app.errors,
        async describe(test) {
          // A run of other characters becomes one hyphen: "a card's PIN" gives "a-card-s-PIN.png".
          const picture = `.cache/e2e/${test.replace(/[^\p{L}\d]+/gu, '-')}.png`;
          mkdirSync('.cache/e2e', { recursive: true });
          await page.screenshot({ path: picture }).catch(() => undefined);
          return picture;
        },
        end: () => context.close(),
      };
    },
    close: () => browser.close(),
  };
}
