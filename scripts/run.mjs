// Starts the project's commands: `node scripts/run.mjs NAME …` installs missing packages and then runs
// scripts/NAME.ts. This file uses only Node.js, because it has to work before packages are installed.

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { lock } from './lib/lock.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const require = createRequire(import.meta.url);
/** This file exists while npm installs the packages, and stays if the installation is interrupted. */
const unfinished = '.cache/install.unfinished';

process.chdir(root);
checkNode();
await installPackages();

const [name, ...args] = process.argv.slice(2);
if (name) {
  process.argv.splice(2, Number.POSITIVE_INFINITY, ...args);
  require('tsx/cjs');
  require(`./${name}.ts`);
}

function checkNode() {
  const wanted = readJson('package.json').engines.node;
  const given = process.versions.node.split('.').map(Number);
  const isEnough = wanted.split(' || ').some((range) => {
    const least = range.replace(/^\D+/, '').split('.').map(Number);
    if (given[0] !== least[0]) return range.startsWith('>=') && given[0] > least[0];
    return given[1] > least[1] || (given[1] === least[1] && given[2] >= least[2]);
  });
  if (!isEnough) stop(`This project needs Node.js ${wanted}; this is ${process.versions.node}.`);
}

async function installPackages() {
  if (packagesAreInstalled()) return;
  const unlock = await lock('.cache/install.lock');
  try {
    // Another command may have installed them while this one waited.
    if (packagesAreInstalled()) return;
    console.log('Installing the packages, which can take two minutes …');
    // `npm ci` first deletes the packages, which other commands may be using. After an interrupted
    // installation this is necessary, because npm would keep half-unpacked packages.
    const isWhole = existsSync('node_modules') && !existsSync(unfinished);
    const how = isWhole ? ['install', '--no-save'] : ['ci'];
    const options = ['--no-audit', '--no-fund', '--no-progress', '--loglevel=error'];
    writeFileSync(unfinished, '');
    const progress = setInterval(tellProgress, 10_000);
    const code = await runNpm([...how, ...options]);
    clearInterval(progress);
    // If `npm install` fails, it restores the packages. If it was ended by force, there is no code. If
    // `npm ci` fails, half-unpacked packages may still be there.
    if (code === 0 || (isWhole && code !== null)) rmSync(unfinished);
    if (code !== 0) stop('The packages could not be installed; npm says why above.');
  } finally {
    unlock();
  }
}

/**
 * Runs npm and gives its exit code. If this command ends before npm, npm and its children end, too.
 * Otherwise they would go on unseen, and delete what the next installation unpacks.
 */
async function runNpm(args) {
  // A signal can arrive twice, since the npm that started this command passes it on.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, (_, number) => process.exit(128 + number));
  }
  // The shell waits in `read` until this command ends, even by `kill -9`, because this closes the pipe. Then
  // it ends npm and itself.
  const npm = spawn('sh', ['-c', '(read _ <&3; kill -KILL 0) & exec npm "$@"', 'sh', ...args], {
    detached: true,
    stdio: ['ignore', 'inherit', 'inherit', 'pipe'],
  });
  const [code] = await once(npm, 'exit');
  npm.stdio[3].destroy();
  return code;
}

/** Prints how many packages have been unpacked. npm itself prints nothing until it has finished. */
function tellProgress() {
  const all = Object.keys(readJson('package-lock.json').packages);
  const unpacked = all.filter((path) => path && existsSync(join(path, 'package.json')));
  console.log(`  ${unpacked.length} packages so far`);
}

/** Whether node_modules contains all packages of package-lock.json in the right versions. */
function packagesAreInstalled() {
  if (existsSync(unfinished) || !existsSync('node_modules/.package-lock.json')) return false;
  const installed = readJson('node_modules/.package-lock.json').packages;
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, wanted]) =>
      path === '' ||
      (installed[path] ? installed[path].version === wanted.version : Boolean(wanted.optional)),
  );
}

function readJson(path) {
  return JSON.parse(readFileSync(path, 'utf8'));
}

function stop(message) {
  console.error(message);
  process.exit(1);
}
