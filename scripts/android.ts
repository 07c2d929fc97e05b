// Starts the app on an Android phone or emulator and connects it to the services of `npm start`.
// All arguments are passed on to Expo.

import { execFile, spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

const port = 'tcp:8090';
const ownAdb = join(process.env.ANDROID_HOME ?? '', 'platform-tools', 'adb');
const adb = existsSync(ownAdb) ? ownAdb : 'adb';

function main(): void {
  if (spawnSync(adb, ['version'], { stdio: 'ignore' }).status !== 0) {
    console.error("Android's SDK is missing: install it, and name its folder in ANDROID_HOME.");
    process.exit(1);
  }
  // Repeated, because the emulator may still be starting, and a phone loses the connection with its cable.
  const leading = setInterval(connect, 3_000);
  const args = ['run:android', ...process.argv.slice(2)];
  spawn('node_modules/.bin/expo', args, { stdio: 'inherit' }).on('close', (code) => {
    if (code === 0) {
      console.log('The app stays connected to the services until you press Ctrl+C.');
      return;
    }
    clearInterval(leading);
    process.exitCode = code ?? 1;
  });
}

/** Leads the port of the services on each phone and emulator to this computer. */
function connect(): void {
  execFile(adb, ['devices'], (_error, list) => {
    for (const [, device = ''] of list.matchAll(/^(.+)\tdevice$/gm)) {
      spawn(adb, ['-s', device, 'reverse', port, port], { stdio: 'ignore' });
    }
  });
}

main();
