import { readdirSync, statSync } from 'node:fs';
import { type Check, collect, type Outcome } from './checks';
import { buildPhone } from './phoneBuild';
import { inTurn } from './turns';
import { buildWeb } from './webBuild';

/** The places where the tests run. */
export const places = ['browser', 'android', 'ios'] as const;
type PlaceName = (typeof places)[number];

const names: Record<PlaceName, string> = {
  browser: 'Tests in a browser',
  android: 'Tests on an Android phone',
  ios: 'Tests on an iPhone',
};

/**
 * Runs e2e/*.test.ts in one place. `words` choose the files whose names contain one of them. Several
 * processes run at once, each with its own sandbox and its own browser or phones. If several places are
 * tested at once, their processes take turns.
 */
export const endToEndTests = (place: PlaceName, words: string[] = []): Check => ({
  name: names[place],
  run: async () => {
    const files = readdirSync('e2e')
      .filter((name) => name.endsWith('.test.ts'))
      .filter((name) => words.length === 0 || words.some((word) => name.includes(word)))
      .map((name) => `./e2e/${name}`);
    if (files.length === 0) throw new Error(`No test in e2e is named ${words.join(' or ')}`);

    // The build has to be ready before the tests start.
    await (place === 'browser' ? buildWeb() : buildPhone(place));
    // The longest files start first, so that no long file runs alone at the end.
    files.sort((one, other) => statSync(other).size - statSync(one).size);
    const shares = Array.from({ length: Math.min(files.length, PROCESSES) }, (_, first) =>
      files.filter((_, at) => at % PROCESSES === first),
    );
    const outcomes = await Promise.all(
      shares.map((share) => inTurn(loads[place], () => runFiles(share, place))),
    );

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

/** How many processes run the files. Starting a process takes as long as a test, so files share them. */
const PROCESSES = 14;

/** How many cores a process keeps busy. A browser and its sandbox need more than one core. */
const loads: Record<PlaceName, number> = { browser: 1.25, android: 1, ios: 1 };

async function runFiles(files: string[], place: PlaceName): Promise<Outcome> {
  const options = ['--test-reporter=spec', '--test-force-exit'];
  // The simulated phones create many short-lived objects. With more memory for them, tests run faster.
  const memory = '--max-semi-space-size=64';
  const loaded = ['tsx/cjs', ...files.slice(1)].map((module) => `--require=${module}`);
  const args = [memory, ...options, ...loaded, ...files.slice(0, 1)];
  const { code, output } = await collect(process.execPath, args, {
    env: { E2E_PLACE: place, FORCE_COLOR: '0', TZ: 'America/Sao_Paulo' },
  });
  const count = (word: string) =>
    Number(output.match(new RegExp(`^ℹ ${word} (\\d+)$`, 'm'))?.[1] ?? 0);
  const passed = count('pass');
  const failed = count('fail') + count('cancelled') || (code === 0 ? 0 : 1);
  return { passed, failed, output };
}
