import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { type Check, collect, type Outcome } from './checks';
import { buildWeb } from './webBuild';

/** A browser and its sandbox keep more than one core busy. */
const atOnce = Math.max(1, Math.floor(availableParallelism() * 0.75));

/**
 * Runs e2e/*.test.ts, several files at once, each with a sandbox and a browser of its own; given
 * words choose the files whose names hold one of them.
 */
export const endToEndTests = (words: string[] = []): Check => ({
  name: 'End-to-end tests',
  run: async () => {
    const files = readdirSync('e2e')
      .filter((name) => name.endsWith('.test.ts'))
      .filter((name) => words.length === 0 || words.some((word) => name.includes(word)))
      .map((name) => join('e2e', name));
    if (files.length === 0) throw new Error(`No test in e2e is named ${words.join(' or ')}`);

    const env = { WEB_BUILD: await buildWeb(), FORCE_COLOR: '0' };
    // The longest first, so that none of them is left alone at the end.
    const waiting = files.sort((one, other) => statSync(other).size - statSync(one).size);
    const outcomes: Outcome[] = [];
    const runWaiting = async () => {
      for (let file = waiting.shift(); file; file = waiting.shift()) {
        outcomes.push(await runFile(file, env));
      }
    };
    await Promise.all(Array.from({ length: atOnce }, runWaiting));

    const sum = (pick: (outcome: Outcome) => number) =>
      outcomes.reduce((total, outcome) => total + pick(outcome), 0);
    const passed = sum((outcome) => outcome.passed);
    const failures = outcomes.filter(({ failed }) => failed > 0);
    return {
      passed,
      failed: sum((outcome) => outcome.failed),
      note: `${passed} passed`,
      output: failures.map(({ output }) => output).join('\n'),
    };
  },
});

async function runFile(file: string, env: Record<string, string>): Promise<Outcome> {
  const options = ['--import=tsx', '--test-reporter=spec'];
  const { code, output } = await collect(process.execPath, [...options, file], { env });
  const count = (word: string) =>
    Number(output.match(new RegExp(`^ℹ ${word} (\\d+)$`, 'm'))?.[1] ?? 0);
  const passed = count('pass');
  const failed = count('fail') + count('cancelled') || (code === 0 && passed > 0 ? 0 : 1);
  return { passed, failed, output };
}
