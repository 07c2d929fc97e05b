import { type ChildProcess, spawn } from 'node:child_process';

interface Options {
  env?: Record<string, string>;
  cwd?: string;
  /** Called with the command's output. By default the output goes to this terminal. */
  onOutput?: (text: string) => void;
}

/**
 * Starts a program, also one from node_modules/.bin. When this process ends, also by Ctrl+C or a signal,
 * the program and all processes that it has started end, too.
 */
export function run(command: string, args: string[], options: Options = {}): Running {
  const { env, cwd, onOutput } = options;
  const child = spawn(command, args, {
    cwd,
    detached: true,
    stdio: ['ignore', onOutput ? 'pipe' : 'inherit', onOutput ? 'pipe' : 'inherit'],
    env: { ...process.env, PATH: `${process.cwd()}/node_modules/.bin:${process.env.PATH}`, ...env },
  });
  if (onOutput) {
    child.stdout?.setEncoding('utf8').on('data', onOutput);
    child.stderr?.setEncoding('utf8').on('data', onOutput);
  }
  running.add(child);
  const ended = new Promise<number>((resolve) => {
    child.once('error', (error) => {
      running.delete(child);
      onOutput?.(`${command}: ${error.message}\n`);
      resolve(1);
    });
    child.once('close', (code) => {
      // Also ends the processes that the command has started.
      endGroup(child);
      running.delete(child);
      resolve(code ?? 1);
    });
  });
  return { ended, end: () => endGroup(child) };
}

interface Running {
  /** Resolves to the exit code. */
  ended: Promise<number>;
  end: () => void;
}

const running = new Set<ChildProcess>();

function endGroup(child: ChildProcess, signal: NodeJS.Signals = 'SIGTERM'): void {
  if (!child.pid) return;
  try {
    process.kill(-child.pid, signal);
  } catch {
    // The group has already ended.
  }
}

process.on('exit', () => {
  if (running.size === 0) return;
  for (const child of running) endGroup(child);
  // Gives the programs a moment to end by themselves. Then they are ended by force.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 300);
  for (const child of running) endGroup(child, 'SIGKILL');
});
// A signal can arrive twice, since npm passes it on. The second one must not stop the handler above.
for (const [signal, code] of [
  ['SIGINT', 130],
  ['SIGTERM', 143],
  ['SIGHUP', 129],
] as const) {
  process.on(signal, () => process.exit(code));
}
