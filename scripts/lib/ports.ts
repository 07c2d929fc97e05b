import { createServer } from 'node:net';
import { parseArgs } from 'node:util';

/** Reads ports from the command line, such as `--port 8100`. Missing options get their default. */
export function portOptions<Name extends string>(
  defaults: Record<Name, number>,
): Record<Name, number> {
  const { values } = parseArgs({
    options: Object.fromEntries(
      Object.keys(defaults).map((name) => [name, { type: 'string' as const }]),
    ),
  });
  const ports = { ...defaults };
  for (const name of Object.keys(defaults) as Name[]) {
    const given = values[name];
    if (given === undefined) continue;
    const port = Number(given);
    if (!Number.isInteger(port) || port < 0 || port > 65535) {
      throw new Error(`--${name} wants a port number, not "${given}".`);
    }
    ports[name] = port;
  }
  return ports;
}

/** Throws an error that tells what to do if another program uses the port. */
export async function checkPort(port: number, option: string): Promise<void> {
  await new Promise<void>((resolve, reject) => {
    const probe = createServer();
    probe.once('error', (error: NodeJS.ErrnoException) => {
      const inUse = `Port ${port} is in use. End what uses it, or choose another one with -- --${option} NUMBER.`;
      reject(error.code === 'EADDRINUSE' ? new Error(inUse) : error);
    });
    probe.listen(port, () => probe.close(() => resolve()));
  });
}
