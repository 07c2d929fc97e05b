import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { namesKept, provideBrowser } from '../../scripts/lib/browser';
import type { Place } from '../Place';
import { BrowserPage } from './BrowserPage';

/** A browser of a phone's size, for the app at the given address. */
export async function openBrowser(address: string): Promise<Place<BrowserPage>> {
  const browser = await chromium.launch({
    executablePath: provideBrowser(),
    args: ['--no-sandbox', '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });
  return {
    async visit() {
      const context = await browser.newContext({
        baseURL: address,
        viewport: { width: 390, height: 844 },
        locale: 'pt-BR',
        timezoneId: 'America/Sao_Paulo',
        reducedMotion: 'reduce',
      });
      await context.addInitScript(namesKept);
      await context.clock.install();
      const app = new BrowserPage(await context.newPage());
      return {
        app,
        faults: () => app.errors,
        async describe(test) {
          const picture = `.cache/e2e/${test.replace(/[^\p{L}\d]+/gu, '-')}.png`;
          mkdirSync('.cache/e2e', { recursive: true });
          await app.page.screenshot({ path: picture }).catch(() => undefined);
          return picture;
        },
        end: () => context.close(),
      };
    },
    close: () => browser.close(),
  };
}
