// Runs all checks. They have to pass before a change is merged.

import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { provideBrowser } from './lib/browser';
import { expoEnvironment } from './lib/builds';
import {
  type Check,
  collect,
  imports,
  lint,
  runCheck,
  summarize,
  types,
  unitTests,
} from './lib/checks';
import { endToEndTests, places } from './lib/endToEnd';
import { buildPhone } from './lib/phoneBuild';
import { buildWeb, firstLoadOf } from './lib/webBuild';

const browserBundle: Check = {
  name: 'Browser bundle',
  run: async () => {
    // The size is divided by 1000, not 1024, and rounded to whole units: a first load of 812400 is
    // noted as "812 kB". No limit is applied, so the number informs but cannot fail the check.
    const size = firstLoadOf(await buildWeb()) / 1000;
    return { passed: 1, failed: 0, note: `${size.toFixed(0)} kB of script with the page` };
  },
};

const phoneBundles: Check = {
  name: 'Android and iOS bundles',
  run: async () => {
    // The builds run one after the other, and a rejected Android build means that the iOS build is
    // not started.
    await buildPhone('android');
    await buildPhone('ios');
    return { passed: 1, failed: 0 };
  },
};

const nativeProjects: Check = {
  name: 'Native projects',
  run: () =>
    inTemporaryFolder(async (folder) => {
      // Works in a copy, because the generated projects do not belong to the sources.
      const left = ['.cache', '.expo', '.git', 'android', 'dist', 'ios', 'node_modules'];
      // The filter compares only the last part of each path, so a folder named `dist` or `ios` is
      // left out at any depth, with all it holds.
      cpSync('.', folder, { recursive: true, filter: (path) => !left.includes(basename(path)) });
      // The target is made absolute because a relative link would be looked up from the temporary
      // folder.
      symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
      const { code, output } = await collect('expo', ['prebuild', '--no-install'], {
        cwd: folder,
        env: { ...expoEnvironment, EXPO_NO_GIT_STATUS: '1' },
      });
      return { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output };
    }),
};

async function inTemporaryFolder<T>(work: (folder: string) => Promise<T>): Promise<T> {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  const remove = () => rmSync(folder, { recursive: true, force: true });
  // `process.exit` during the work would skip the `finally` block, so removal also hangs on the
  // exit event. That works because `rmSync` is synchronous.
  process.once('exit', remove);
  try {
    // Without `await` the `finally` block would delete the folder while the work still uses it.
    return await work(folder);
  } finally {
    remove();
    process.off('exit', remove);
  }
}

async function main(): Promise<void> {
  provideBrowser();
  // The groups run side by side; only the phone bundles wait, until the check of the browser
  // bundle has resolved.
  await Promise.all([
    Promise.all([types, lint, imports, unitTests()].map(runCheck)),
    runCheck(browserBundle).then(() => runCheck(phoneBundles)),
    runCheck(nativeProjects),
    ...places.map((place) => runCheck(endToEndTests(place))),
  ]);
  summarize();
}

main().catch((error: Error) => {
  console.error(error.message);
  // Setting the code instead of exiting lets checks that are still running come to their end.
  process.exitCode = 1;
});
