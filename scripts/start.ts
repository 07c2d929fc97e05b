// Starts the app in the browser, and its services. The app updates when its code changes.

import { startSandbox } from '../sandbox/server';
import { checkPort, portOptions } from './lib/ports';
import { run } from './lib/processes';
import { signInHelp } from './lib/signInHelp';

async function main(): Promise<void> {
  const ports = portOptions({ port: 8081, 'sandbox-port': 8090 });
  await checkPort(ports.port, 'port');
  await checkPort(ports['sandbox-port'], 'sandbox-port');
  // With this setting a phone uses the services, so they have to accept requests from the network.
  const origin = process.env.SANDBOX_ORIGIN || undefined;
  const isShared = Boolean(origin);
  const sandbox = await startSandbox({ port: ports['sandbox-port'], isShared, origin });

  const address = `http://localhost:${ports.port}`;
  const browser = canOpenBrowser() ? ['--web'] : [];
  const app = run('expo', ['start', ...browser, '--port', String(ports.port)], {
    env: { SANDBOX_ORIGIN: sandbox.origin, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    onOutput: (text) => process.stdout.write(text),
  });
  void app.ended.then((code) => process.exit(code));

  await isServed(address);
  console.log(`
${signInHelp()}

The app:        ${address}
Its components: ${address}/gallery
Its services:   ${sandbox.origin}
What it did:    ${sandbox.origin}/control/log

Ctrl+C ends all of it.
`);
}

const canOpenBrowser = (): boolean =>
  process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);

/** Waits until the app's page and script are ready, so that the browser can show them at once. */
async function isServed(address: string): Promise<void> {
  for (;;) {
    const page = await fetch(address).then(
      (response) => response.text(),
      () => '',
    );
    const script = page.match(/<script src="([^"]+)"/)?.[1];
    if (script) {
      await fetch(new URL(script.replaceAll('&amp;', '&'), address)).then((response) =>
        response.arrayBuffer(),
      );
      return;
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
