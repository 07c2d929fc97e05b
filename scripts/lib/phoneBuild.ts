import { readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expoEnvironment, exportApp, keptBuild } from './builds';
import { collect } from './checks';

/** The Android phone gets a build for development, with React's warnings. The iPhone gets a release. */
export const isForDevelopment = (platform: 'android' | 'ios') => platform === 'android';

const readable = ['--no-bytecode', '--no-minify'];

/** Gives the folder with the app's readable code for a phone. config.json holds the app's configuration. */
export const buildPhone = (platform: 'android' | 'ios'): Promise<string> =>
  keptBuild(platform, async (output) => {
    const flags = isForDevelopment(platform) ? [...readable, '--dev'] : readable;
    await exportApp(platform, output, { flags });
    await compile(join(output, codeIn(output)));
    writeFileSync(join(output, 'config.json'), await readConfig());
  });

/** Gives the path of the app's code in a build. */
export function codeIn(build: string): string {
  const paths = readdirSync(build, { recursive: true, encoding: 'utf8' });
  const code = paths.find((path) => path.startsWith('_expo') && path.endsWith('.js'));
  if (!code) throw new Error(`Expo has written no code to ${build}`);
  return code;
}

/** Checks that the phones' compiler accepts the code. It refuses some code that other engines accept. */
async function compile(code: string): Promise<void> {
  const compilers = join(dirname(require.resolve('hermes-compiler/package.json')), 'hermesc');
  const compiler = join(compilers, systems[process.platform] ?? 'linux64-bin', 'hermesc');
  // Not `/dev/null`: the compiler replaces its output file, for the administrator even that one.
  const compiled = `${code}.hbc`;
  const args = ['-emit-binary', '-O0', '-w', '-out', compiled, code];
  const { code: exitCode, output } = await collect(compiler, args);
  rmSync(compiled, { force: true });
  if (exitCode !== 0) throw new Error(`Hermes can't compile the app:\n${output}`);
}

const systems: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin',
  win32: 'win64-bin',
};

/** Gives the app's configuration, with the values that it adds to the native projects. */
async function readConfig(): Promise<string> {
  const { code, output } = await collect('expo', ['config', '--type', 'introspect', '--json'], {
    env: { ...expoEnvironment, NODE_ENV: 'production' },
  });
  if (code !== 0) throw new Error(`Expo can't read the configuration:\n${output}`);
  return output.slice(output.indexOf('{'));
}
