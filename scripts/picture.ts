// Creates the picture at the top of the README, which shows some screens of the app side by side.

import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import type { BrowserPage } from '../e2e/browser/BrowserPage';
import { openBrowser } from '../e2e/browser/openBrowser';
import { openMyCards } from '../e2e/openCards';
import { SandboxControl } from '../e2e/SandboxControl';
import { signedIn } from '../e2e/signIn';
import { startSandbox } from '../sandbox/server';
import { provideBrowser } from './lib/browser';
import { staticSite } from './lib/staticSite';
import { buildWeb } from './lib/webBuild';

/**
 * Relative to the working directory, which scripts/run.mjs sets to the project's root.
 */
const file = 'docs/app.png';

/** Each function opens the next screen for the picture. Ana is signed in. */
const screens: readonly ((app: BrowserPage) => Promise<void>)[] = [
  async (app) => {
    await signedIn(app);
    await app.press(/^Seu saldo está/);
    await app.sees('R$ 698,45');
  },
  async (app) => {
    await app.press('Ver benefícios.');
    await app.sees('Total gasto no mês');
  },
  async (app) => {
    await app.press('Buscar redes');
    // Playwright refuses to wait for a locator that matches several elements, hence `first()`.
    await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
    // Enlarges the map, so that the pins don't overlap.
    await app.tab.mouse.move(195, 560);
    await app.during(app.tab.mouse.wheel(0, -300));
    await app.rest();
  },
  async (app) => {
    // Leaves the screen that the previous function opened, so the functions only work in the order
    // of this list.
    await app.press('Voltar');
    await openMyCards(app);
    await app.press(/^Cartão Físico/);
    await app.sees('ANA B MOREIRA');
  },
];

async function main(): Promise<void> {
  provideBrowser();
  // Port 0 conventionally asks for any free port. The build needn't know it, because staticSite
  // writes the address of each request into the scripts.
  const sandbox = await startSandbox({ port: 0, site: staticSite(await buildWeb()) });
  const browser = await openBrowser(sandbox.world, 2);
  const { app } = await browser.visit();
  const services = new SandboxControl(sandbox.origin, app);
  // Prevents the home from suggesting biometrics.
  await services.control('device', { stored: { loginWithPassword: '-100' } });

  const pictures: string[] = [];
  for (const open of screens) {
    await open(app);
    await app.settle();
    const picture = await app.tab.screenshot();
    // As data URLs, the pictures need no files or server when the page below shows them.
    pictures.push(`<img src="data:image/png;base64,${picture.toString('base64')}">`);
  }

  // The app's own tab now becomes the canvas, so all screenshots must be taken by here. Four
  // pictures need 4 × 224 + 3 × 24 + 2 × 32 = 1032 pixels, which fit in one row of 1200.
  await app.tab.setViewportSize({ width: 1200, height: 800 });
  await app.tab.setContent(`<style>${style}</style><main>${pictures.join('')}</main>`);
  mkdirSync(dirname(file), { recursive: true });
  // Together with the transparent body in `style`, `omitBackground` keeps the area outside the
  // rounded corners transparent.
  await app.tab.locator('main').screenshot({ path: file, omitBackground: true });
  await browser.close();
  await sandbox.close();
  console.log(`${file} shows the app as it is now.`);
}

const style = `
  body { margin: 0; background: transparent }
  main { display: inline-flex; gap: 24px; padding: 32px; border-radius: 24px; background: #e6eded }
  img { width: 224px; border-radius: 20px }
`;

main().catch((error: Error) => {
  // After an error, main never reaches its `close` calls, so the explicit exit ends the process
  // even if the sandbox is still listening.
  console.error(error.message);
  process.exit(1);
});
