/*
 * Checks whether the app's config takes its build settings from the sandbox or from the
 * environment; each test changes process.env first, because the config function reads it at every
 * call.
 */
import config from './app.config';
import { sandboxEnvironment } from './sandbox/settings';
import { buildSettings } from './src/settings/names';

jest.mock('tsx/cjs', () => ({}));

const settingsOf = () => config({ config: {} } as Parameters<typeof config>[0]).extra;
const inEnvironment = Object.fromEntries(Object.keys(buildSettings).map((name) => [name, name]));
const environment = process.env;

beforeEach(() => {
  process.env = { NODE_ENV: 'test' };
});
afterAll(() => {
  process.env = environment;
});

test('a native build step, which knows no NODE_ENV, takes the settings of the environment', () => {
  expect(settingsOf()?.deviceSimulatorUrl).toBe('http://localhost:8090/device');
  Object.assign(process.env, inEnvironment);
  expect(settingsOf()).toEqual({ settings: inEnvironment, deviceSimulatorUrl: '' });
});

// The second case gives all settings but one: an empty string counts as missing, while the others
// still mark the build as production.
test.each([{ NODE_ENV: 'production' }, { ...inEnvironment, ENCRYPTKEY: '' }])(
  'a production build names a missing setting',
  (given) => {
    Object.assign(process.env, given);
    expect(settingsOf).toThrow(/missing from the environment: .*ENCRYPTKEY/);
  },
);

test('no build has both the sandbox and settings of its own', () => {
  Object.assign(process.env, { SANDBOX_ORIGIN: 'http://sandbox.test', APP_BUILD_NUMBER: '7' });
  expect(settingsOf).toThrow(/SANDBOX_ORIGIN .*APP_BUILD_NUMBER/);
});

test("the project's own commands use the sandbox in every terminal", () => {
  // The sandbox's variables go in last and must blank the settings given before them, or the
  // config would throw as in the test above.
  Object.assign(process.env, inEnvironment, sandboxEnvironment('http://sandbox.test'));
  expect(settingsOf()?.deviceSimulatorUrl).toBe('http://sandbox.test/device');
});
