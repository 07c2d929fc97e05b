// Runs the services for `npm start`. When a file of the sandbox changes, `tsx watch` runs this program again.

import { startSandbox } from '../../sandbox/server';
import { writeTypes } from './checks';

async function main(): Promise<void> {
  const { SANDBOX_PORT, SANDBOX_ORIGIN } = process.env;
  const origin = SANDBOX_ORIGIN || undefined;
  // If phones use the services at this address, requests from the network have to be accepted.
  await startSandbox({ port: Number(SANDBOX_PORT), isShared: Boolean(origin), origin });
  // The schemas may have changed. Without these types, editors show errors in all GraphQL documents.
  const { code, output } = await writeTypes();
  if (code !== 0) console.error(output);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
