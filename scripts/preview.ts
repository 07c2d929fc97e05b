// Serves the production build for browsers and its own sandbox on one port.

import { startSandbox } from '../sandbox/server';
import { checkPort, portOptions } from './lib/ports';
import { signInHelp } from './lib/signInHelp';
import { staticSite } from './lib/staticSite';
import { buildWeb } from './lib/webBuild';

async function main(): Promise<void> {
  const { port } = portOptions({ port: 4000 });
  await checkPort(port, 'port');
  console.log('Building the app, if it has changed …');
  const site = staticSite(await buildWeb());
  // Shared with the network, so that the browser of a phone can open the app, too. The services' answers
  // contain links, which need an address that the phone knows.
  const given = process.env.SANDBOX_ORIGIN;
  // An address with another port is meant for `npm start`.
  const own = given?.endsWith(`:${port}`) ? given : undefined;
  const { origin } = await startSandbox({ port, isShared: true, origin: own, site });
  console.log(
    `${signInHelp()}\n\nThe app is ready at ${origin} (its components at ${origin}/gallery)`,
  );
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
