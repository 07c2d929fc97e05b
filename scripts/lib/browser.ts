import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The headless shell comes first, because tests need a third less processor time with it. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const macApps = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/**
 * A script that pages need before they can run functions of our scripts. The tool that runs TypeScript
 * adds a call of `__name` to each inner function, and pages don't have that function.
 */
export const namesKept = 'globalThis.__name = (named) => named;';

/**
 * The path of Chromium or Chrome: CHROMIUM_PATH, or the first browser found on this machine. Without a
 * path, Playwright starts its own browser.
 */
export function findBrowser(): string | undefined {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen) {
    if (isProgram(chosen)) return chosen;
    throw new Error(`CHROMIUM_PATH names no program: ${chosen}`);
  }
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  const candidates = folders.flatMap((folder: string) => names.map((name) => join(folder, name)));
  return [...candidates, ...macApps].find(isProgram);
}

/**
 * Installs Chromium if there is no browser: with apt-get if possible, otherwise Playwright's own one. Call
 * this once before browsers start, because several installations at once disturb each other.
 */
export function provideBrowser(): void {
  if (findBrowser()) return;
  if (process.platform === 'linux' && process.getuid?.() === 0 && has('apt-get')) {
    console.log('Installing Chromium …');
    const aptGet = (...args: string[]) =>
      spawnSync('apt-get', ['-qq', ...args], {
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
        stdio: 'ignore',
      });
    aptGet('update');
    // Not every system has a package for the headless shell.
    for (const name of ['chromium-headless-shell', 'chromium']) {
      aptGet('install', '-y', '--no-install-recommends', name);
      if (findBrowser()) return;
    }
  }
  const install = ['node_modules/playwright-core/cli.js', 'install', '--only-shell', 'chromium'];
  if (spawnSync(process.execPath, install, { stdio: 'inherit' }).status === 0) return;
  throw new Error(
    'The end-to-end tests need Chromium or Chrome. Install one, or name it: CHROMIUM_PATH=/path/to/chromium npm test',
  );
}

function has(command: string): boolean {
  return spawnSync(command, ['--version'], { stdio: 'ignore' }).status === 0;
}

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
