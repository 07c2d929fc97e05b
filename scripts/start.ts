// Starts the app for browsers, and its services. The app updates when its code changes, and the services
// start again when theirs does.

import { sandboxEnvironment } from '../sandbox/settings';
import { checkPort, portOptions } from './lib/ports';
import { run } from './lib/processes';
import { signInHelp } from './lib/signInHelp';

async function main(): Promise<void> {
  const ports = portOptions({ port: 8081, 'sandbox-port': 8090 });
  await checkPort(ports.port, 'port');
  await checkPort(ports['sandbox-port'], 'sandbox-port');
  const services = process.env.SANDBOX_ORIGIN || `http://localhost:${ports['sandbox-port']}`;
  const onOutput = (text: string) => process.stdout.write(text);
  const watching = ['watch', '--clear-screen=false', '--include=sandbox/**/*.graphql'];
  run('tsx', [...watching, 'scripts/lib/services.ts'], {
    env: { SANDBOX_PORT: String(ports['sandbox-port']) },
    onOutput,
  });

  const address = `http://localhost:${ports.port}`;
  const app = run('expo', ['start', '--port', String(ports.port)], {
    env: { ...sandboxEnvironment(services), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    onOutput,
  });
  void app.ended.then((code) => process.exit(code));

  await isServed(address);
  console.log(`
${signInHelp()}

The app:        ${address}
Its components: ${address}/gallery
Its services:   ${services}
What it did:    ${services}/control/log

Ctrl+C ends all of it.
`);
}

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
