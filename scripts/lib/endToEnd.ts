import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { type Check, collect, type Outcome } from './checks';
import { buildPhone } from './phoneBuild';
import { buildWeb } from './webBuild';

/** Where the tests run, in the order in which they are told. */
export const places = ['browser', 'android', 'ios'] as const;
type PlaceName = (typeof places)[number];

const names: Record<PlaceName, string> = {
  browser: 'Tests in a browser',
  android: 'Tests on an Android phone',
  ios: 'Tests on an iPhone',
};

/**
 * Runs e2e/*.test.ts in one place, several files at once, each with a sandbox and a browser or phone
 * of its own; given words choose the files whose names hold one of them. Places that are tested
 * together share the machine.
 */
export const endToEndTests = (place: PlaceName, words: string[] = []): Check => ({
  name: names[place],
  run: async () => {
    const files = readdirSync('e2e')
      .filter((name) => name.endsWith('.test.ts'))
      .filter((name) => words.length === 0 || words.some((word) => name.includes(word)))
      .map((name) => join('e2e', name));
    if (files.length === 0) throw new Error(`No test in e2e is named ${words.join(' or ')}`);

    // Made before the first file asks for it.
    await afterOthers(() => (place === 'browser' ? buildWeb() : buildPhone(place)));
    // The longest first, so that none of them is left alone at the end.
    files.sort((one, other) => statSync(other).size - statSync(one).size);
    const outcomes = await Promise.all(
      files.map((file) => inTurn(place, () => runFile(file, place))),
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

async function runFile(file: string, place: PlaceName): Promise<Outcome> {
  const options = ['--import=tsx', '--test-reporter=spec', '--test-force-exit'];
  // Phones make much that lives for a moment: with more room for it, less is tidied up.
  const memory = '--max-semi-space-size=64';
  const { code, output } = await collect(process.execPath, [memory, ...options, file], {
    env: { E2E_PLACE: place, FORCE_COLOR: '0', TZ: 'America/Sao_Paulo' },
  });
  const count = (word: string) =>
    Number(output.match(new RegExp(`^ℹ ${word} (\\d+)$`, 'm'))?.[1] ?? 0);
  const passed = count('pass');
  const failed = count('fail') + count('cancelled') || (code === 0 ? 0 : 1);
  return { passed, failed, output };
}

let building: Promise<unknown> = Promise.resolve();

/** One bundle at a time: each takes much memory. */
function afterOthers(build: () => Promise<unknown>): Promise<unknown> {
  building = building.catch(() => undefined).then(build);
  return building;
}

/** Quarters of a core: a browser and its sandbox keep more than one busy, a phone hardly one. */
const loads: Record<PlaceName, number> = { browser: 5, android: 4, ios: 4 };
let free = availableParallelism() * 4;
const waiting: { load: number; begin: () => void }[] = [];

/** Runs the work once the machine has room for it, and for what has waited longer. */
async function inTurn<Result>(place: PlaceName, work: () => Promise<Result>): Promise<Result> {
  const load = Math.min(loads[place], availableParallelism() * 4);
  await new Promise<void>((begin) => {
    waiting.push({ load, begin });
    beginWaiting();
  });
  try {
    return await work();
  } finally {
    free += load;
    beginWaiting();
  }
}

function beginWaiting(): void {
  for (let [next] = waiting; next && next.load <= free; [next] = waiting) {
    waiting.shift();
    free -= next.load;
    next.begin();
  }
}
