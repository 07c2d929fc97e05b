import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { sandboxEnvironment } from '../../sandbox/settings';
import { lock } from './lock.mjs';
import { run } from './processes';

type Platform = 'android' | 'ios' | 'web';

/** Builds contain this address in place of the sandbox's address, which is known only when the app runs. */
export const placeholderOrigin = 'http://sandbox.invalid';

const inputs = [
  'app.config.ts',
  'assets',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'native',
  'package-lock.json',
  'public',
  'sandbox/settings.ts',
  'scripts/lib/builds.ts',
  'scripts/lib/indexFiles.js',
  'scripts/lib/phoneBuild.ts',
  'scripts/lib/webBuild.ts',
  'src',
];

let building: Promise<unknown> = Promise.resolve();

/**
 * Gives the folder with the platform's build. Builds again only if the sources have changed. Runs one
 * build at a time, because each build needs much memory.
 */
export function keptBuild(
  platform: Platform,
  make: (output: string) => Promise<void>,
): Promise<string> {
  const build = building.catch(() => undefined).then(() => findOrMake(platform, make));
  building = build;
  return build;
}

async function findOrMake(
  platform: Platform,
  make: (output: string) => Promise<void>,
): Promise<string> {
  const folder = join('.cache', platform);
  const current = () => join(folder, hashOfInputs());
  if (existsSync(current())) return current();

  const unlock = await lock(`${folder}.lock`);
  try {
    const target = current();
    if (existsSync(target)) return target;
    const output = join(folder, `unfinished-${process.pid}`);
    mkdirSync(folder, { recursive: true });
    await make(output);
    removeOldBuilds(folder);
    // If the sources changed during the build, it may mix old and new code, so it is not kept.
    if (current() !== target) return output;
    renameSync(output, target);
    return target;
  } finally {
    unlock();
  }
}

/** Bundles the app. If this fails, throws an error with Metro's output. */
export async function exportApp(
  platform: Platform,
  output: string,
  options: { project?: string; flags?: string[] } = {},
): Promise<void> {
  const { project = '.', flags = [] } = options;
  let said = '';
  const args = ['--platform', platform, '--output-dir', resolve(output), ...flags];
  const code = await run('expo', ['export', ...args], {
    cwd: project,
    env: {
      ...expoEnvironment,
      NODE_ENV: flags.includes('--dev') ? 'development' : 'production',
    },
    onOutput: (text) => {
      said += text;
    },
  }).ended;
  if (code !== 0) {
    rmSync(output, { recursive: true, force: true });
    throw new Error(`The app could not be bundled for ${platform}:\n${said}`);
  }
}

/** Lets the app use the sandbox. Keeps Expo from asking questions and from using the internet. */
export const expoEnvironment = {
  ...sandboxEnvironment(placeholderOrigin),
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  FORCE_COLOR: '0',
};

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

/** Deletes all but the newest builds. Running servers keep their build in memory, so they don't need it. */
function removeOldBuilds(folder: string): void {
  const age = (name: string) => Date.now() - statSync(join(folder, name)).mtimeMs;
  const builds = readdirSync(folder).sort((one, other) => age(one) - age(other));
  for (const old of builds.slice(4)) rmSync(join(folder, old), { recursive: true, force: true });
}
