import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { lock } from './lock.mjs';
import { run } from './processes';

/** Stands in the build for the sandbox's origin; the server that serves the files knows it. */
export const placeholderOrigin = 'http://sandbox.invalid';

const folder = '.cache/web';
const inputs = [
  'app.config.ts',
  'assets',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'public',
  'sandbox/settings.ts',
  'scripts/lib/webBuild.ts',
  'src',
];

/** Folder with the production build for browsers, made again only when its sources changed. */
export async function buildWeb(): Promise<string> {
  const current = () => join(folder, hashOfInputs());
  if (existsSync(current())) return current();

  const unlock = await lock(`${folder}.lock`);
  try {
    const target = current();
    if (existsSync(target)) return target;
    const output = join(folder, `unfinished-${process.pid}`);
    mkdirSync(folder, { recursive: true });
    await exportApp(['web'], output, placeholderOrigin);
    removeOldBuilds();
    // Sources that changed meanwhile make a build of neither state: good for this run only.
    if (current() !== target) return output;
    renameSync(output, target);
    return target;
  } finally {
    unlock();
  }
}

/** Bundles the app for production; throws with Metro's words when it can't. */
export async function exportApp(
  platforms: ('android' | 'ios' | 'web')[],
  output: string,
  sandboxOrigin: string,
  project = '.',
): Promise<void> {
  let said = '';
  const code = await run(
    'expo',
    [
      'export',
      ...platforms.flatMap((name) => ['--platform', name]),
      '--output-dir',
      resolve(output),
    ],
    {
      cwd: project,
      env: {
        SANDBOX_ORIGIN: sandboxOrigin,
        NODE_ENV: 'production',
        CI: '1',
        EXPO_OFFLINE: '1',
        FORCE_COLOR: '0',
        EXPO_NO_TELEMETRY: '1',
      },
      onOutput: (text) => {
        said += text;
      },
    },
  ).ended;
  if (code !== 0) {
    rmSync(output, { recursive: true, force: true });
    throw new Error(`The app could not be bundled for ${platforms.join(' and ')}:\n${said}`);
  }
  if (platforms.includes('web')) leaveSharedScript(output);
}

/**
 * What the scripts of lazy screens share is not run with the page: src/platform/async-require/asyncRequire.js fetches
 * it with the first of them.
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

/** Compressed bytes of the scripts that the page runs at once. */
export function firstLoadOf(build: string): number {
  const html = readFileSync(join(build, 'index.html'), 'utf8');
  return [...html.matchAll(/<script src="([^"]+)" defer>/g)]
    .map(([, path = '']) => brotliCompressSync(readFileSync(join(build, path))).length)
    .reduce((sum, size) => sum + size, 0);
}

function hashOfInputs(): string {
  const hash = createHash('sha256');
  for (const path of inputs.flatMap(filesIn).sort()) {
    hash.update(path).update('\0').update(readFileSync(path)).update('\0');
  }
  return hash.digest('hex').slice(0, 16);
}

function filesIn(path: string): string[] {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && !/\.test\.tsx?$|\.d\.ts$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name));
}

/** Servers hold a build in memory, so none of them misses what goes here. */
function removeOldBuilds(): void {
  const age = (name: string) => Date.now() - statSync(join(folder, name)).mtimeMs;
  const builds = readdirSync(folder).sort((one, other) => age(one) - age(other));
  for (const old of builds.slice(4)) rmSync(join(folder, old), { recursive: true, force: true });
}
