import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { exportApp, keptBuild } from './builds';

/** Gives the folder with the production build for browsers. */
export const buildWeb = (): Promise<string> => keptBuild('web', exportWeb);

export async function exportWeb(output: string, project?: string): Promise<void> {
  await exportApp('web', output, { project });
  leaveSharedScript(output);
}

/**
 * Keeps the page from running the code that lazy screens share. With the first lazy screen,
 * src/platform/async-require/asyncRequire.js loads this code.
 */
function leaveSharedScript(output: string): void {
  const scripts = readdirSync(output, { recursive: true, encoding: 'utf8' });
  const shared = scripts.find((path) => /\/__common-\w+\.js$/.test(path));
  if (!shared) return;
  const page = join(output, 'index.html');
  const html = readFileSync(page, 'utf8');
  const run = `<script src="/${shared}" defer></script>`;
  if (!html.includes(run)) {
    throw new Error(`Expo writes the page in another way now: it has no ${run}`);
  }
  writeFileSync(page, html.replace(run, `<script type="text/shared" src="/${shared}"></script>`));
}

/** The compressed size of the scripts that the page runs at its start, in bytes. */
export function firstLoadOf(build: string): number {
  const html = readFileSync(join(build, 'index.html'), 'utf8');
  return [...html.matchAll(/<script src="([^"]+)" defer>/g)]
    .map(([, path = '']) => brotliCompressSync(readFileSync(join(build, path))).length)
    .reduce((sum, size) => sum + size, 0);
}
