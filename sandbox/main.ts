/*
 * Starts the sandbox from the command line, on port 8090 unless `--port` says otherwise, and
 * prints its address and the people one can sign in as.
 */
import { parseArgs } from 'node:util';
import { password, people } from './people';
import { startSandbox } from './server';

// npx tsx sandbox/main.ts --port 8090

const { values } = parseArgs({ options: { port: { type: 'string', default: '8090' } } });

startSandbox({ port: Number(values.port) }).then(
  ({ origin, close }) => {
    console.log(`Outside services: ${origin}\n`);
    for (const { cpf, email, situation } of people) {
      console.log(`${cpf}  ${email.padEnd(30)}  ${situation}`);
    }
    console.log(`\nEverybody's password: ${password}`);
    // `once` removes the handler after the first signal, so a second Ctrl+C ends the process even
    // if closing hangs.
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void close());
  },
  (failure: Error) => {
    console.error(`The sandbox could not start: ${failure.message}`);
    process.exitCode = 1;
  },
);
