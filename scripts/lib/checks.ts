import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { gateways, schemaOf } from '../../sandbox/schemas';
import { run } from './processes';
import { inTurn } from './turns';

/** The result of a check. A check without tests counts as a single test. */
export interface Outcome {
  passed: number;
  failed: number;
  /** Shown in the summary beside the check's name. */
  note?: string;
  /** Shown if something failed. */
  output?: string;
}

export interface Check {
  name: string;
  run: () => Promise<Outcome>;
}

const outcomes: Outcome[] = [];

/** Runs a check and prints its result. If the check failed, also prints its output. */
export async function runCheck({ name, run: work }: Check): Promise<void> {
  const start = Date.now();
  const outcome = await work().catch(
    (error: unknown): Outcome => ({
      passed: 0,
      failed: 1,
      output: error instanceof Error ? error.message : String(error),
    }),
  );
  outcomes.push(outcome);
  const seconds = `${((Date.now() - start) / 1000).toFixed(0)} s`;
  const mark = outcome.failed > 0 ? '✗' : '✓';
  console.log([mark, name.padEnd(28), seconds.padStart(5), outcome.note ?? ''].join(' ').trimEnd());
  if (outcome.failed > 0 && outcome.output) console.log(`\n${outcome.output.trim()}\n`);
}

/** Prints the totals of all checks and sets the exit code. */
export function summarize(): void {
  const sum = (pick: (outcome: Outcome) => number) =>
    outcomes.reduce((total, outcome) => total + pick(outcome), 0);
  const failed = sum((outcome) => outcome.failed);
  console.log(`\n${sum((outcome) => outcome.passed)} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

/** A check that runs a command. It passes if the command's exit code is 0. */
function command(name: string, program: string, ...args: string[]): Check {
  return {
    name,
    run: async () => {
      const { code, output } = await collect(program, args);
      return { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output };
    },
  };
}

export const types: Check = {
  name: 'Types',
  run: async () => {
    const { code, output } = await writeTypes();
    if (code !== 0) return { passed: 0, failed: 1, output };
    // TypeScript stores its results in this file, so that it checks only changed files next time.
    const state = '.cache/types.tsbuildinfo';
    return command('Types', 'tsc', '--noEmit', '--incremental', '--tsBuildInfoFile', state).run();
  },
};
export const lint = command('Lint', 'biome', 'ci', '--colors=off', '.');
export const imports = command('Imports', 'depcruise', 'src', '--output-type', 'err');

/** The unit and component tests. `words` choose the files whose paths contain one of them. */
export const unitTests = (words: string[] = []): Check => ({
  name: 'Unit and component tests',
  run: async () => {
    const folder = mkdtempSync(join(tmpdir(), 'unit-tests-'));
    try {
      const report = join(folder, 'report.json');
      // Some cores stay free, because the app is bundled at the same time.
      const workers = Math.max(1, Math.floor(availableParallelism() * 0.75));
      const args = ['--json', `--outputFile=${report}`, '--silent', `--maxWorkers=${workers}`];
      // While somebody works on a few tests, a failure is shown soon.
      const env: Record<string, string> = words.length > 0 ? { WAIT_LIMIT: '20000' } : {};
      const { code, output } = await inTurn(workers, () =>
        collect('jest', [...args, ...words], { env }),
      );
      // If no test was found, there is no report.
      if (!existsSync(report)) return { passed: 0, failed: 1, output };
      const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(
        readFileSync(report, 'utf8'),
      );
      const failed = numFailedTests || numFailedTestSuites || (code === 0 ? 0 : 1);
      return { passed: numPassedTests, failed, note: `${numPassedTests} passed`, output };
    } finally {
      rmSync(folder, { recursive: true, force: true });
    }
  },
});

/** Writes the types of the GraphQL documents if the schemas have changed. */
export const writeTypes = async (): Promise<{ code: number; output: string }> =>
  schemasAreTyped() ? { code: 0, output: '' } : collect('gql.tada', ['generate-output']);

/**
 * Writes one schema file for each gateway, from which the types of the app's GraphQL documents are
 * created. Gives whether the existing types are up to date. Schema files and types are not committed.
 */
function schemasAreTyped(): boolean {
  const changed = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  mkdirSync('.cache/schemas', { recursive: true });
  const areTyped = gateways.map((gateway) => {
    const joined = `.cache/schemas/${gateway}.graphql`;
    const schema = schemaOf(gateway);
    if (!existsSync(joined) || readFileSync(joined, 'utf8') !== schema) {
      writeFileSync(joined, schema);
    }
    const typed = changed(`src/services/graphql/schemas/${gateway}.d.ts`);
    return typed > changed(joined) && typed > changed('tsconfig.json');
  });
  return areTyped.every(Boolean);
}

/** Runs a command until it ends. Gives its exit code and its output. */
export async function collect(
  program: string,
  args: string[],
  options: { env?: Record<string, string>; cwd?: string } = {},
): Promise<{ code: number; output: string }> {
  let output = '';
  const onOutput = (text: string) => {
    output += text;
  };
  const code = await run(program, args, { ...options, onOutput }).ended;
  return { code, output };
}
