import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const project = mkdtempSync(join(tmpdir(), 'project-'));

beforeAll(() => {
  mkdirSync(join(project, '.cache'));
  for (const path of ['package.json', 'scripts/run.mjs', 'scripts/lib/lock.mjs']) {
    cpSync(path, join(project, path));
  }
  writeFileSync(join(project, 'package-lock.json'), '{"packages": {}}');
});

afterAll(() => rmSync(project, { recursive: true }));

test('after Ctrl+C or `kill -9` during the installation, the next command installs everything anew', () => {
  const unpack = `mkdir -p node_modules; echo '{"packages": {}}' > node_modules/.package-lock.json`;
  const pressTwice = 'kill -INT $PPID; kill -INT $PPID';
  for (const end of [pressTwice, 'kill -KILL $PPID']) {
    expect(install(`${unpack}; ${end}; sleep 50; echo went on`)).toEqual(['npm ci']);
  }
  expect(install('exit 1')).toEqual(['npm ci']);
  expect(install(unpack)).toEqual(['npm ci']);
  expect(install(unpack)).toEqual([]);
});

/**
 * Runs a command that first installs the packages. The given script plays npm. The lock is one of an old
 * container, in which another process had the same number. Gives what npm has printed.
 */
function install(npm: string): string[] {
  writeFileSync(join(project, 'npm'), `#!/bin/sh\necho npm $1\n${npm}\n`, { mode: 0o755 });
  const command = 'echo $$ > .cache/install.lock; exec node scripts/run.mjs';
  const { stdout } = spawnSync('sh', ['-c', command], {
    cwd: project,
    encoding: 'utf8',
    env: { ...process.env, PATH: `${project}:${process.env.PATH}` },
    timeout: 100_000,
  });
  return stdout.split('\n').filter((line) => /^(npm|went)/.test(line));
}
