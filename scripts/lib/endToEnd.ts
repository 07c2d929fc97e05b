import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Check, collect } from './checks';
import { buildWeb } from './webBuild';

/**
 * Runs e2e/*.test.ts, several files at once, each with a sandbox and a browser of its own; given
 * words choose the files whose names hold one of them.
 */
export const endToEndTests = (words: string[] = []): Check => ({
  name: 'End-to-end tests',
  run: async () => {
    const files = readdirSync('e2e')
      .filter((name) => name.endsWith('.test.ts'))
      .filter((name) => words.length === 0 || words.some((word) => name.includes(word)));
    // Without a file Node.js would look for tests of its own choice.
    if (files.length === 0) throw new Error(`No test in e2e is named ${words.join(' or ')}`);
    const { code, output } = await collect(
      process.execPath,
      [
        '--import=tsx',
        '--test',
        '--test-concurrency=4',
        '--test-reporter=spec',
        ...files.map((name) => join('e2e', name)),
      ],
      { env: { WEB_BUILD: await buildWeb(), FORCE_COLOR: '0' } },
    );
    const count = (word: string) =>
      Number(output.match(new RegExp(`^ℹ ${word} (\\d+)$`, 'm'))?.[1]);
    const passed = count('pass') || 0;
    const failed = count('fail') || count('cancelled') || (code === 0 && passed > 0 ? 0 : 1);
    return { passed, failed, note: `${passed} passed`, output };
  },
});
