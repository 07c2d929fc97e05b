/*
 * Bundles with a made-up Firebase file in place and checks that only a release without the
 * simulator is refused. The other packages that the configuration loads are mocked.
 */
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { firebaseFiles, projectFiles } from './native/firebase';
import type { BuildSettings } from './src/settings/names';

/**
 * The configuration keeps a reference to this object, so `bundle` can change the setting after
 * loading. Jest lets a mock's factory use outer variables only if their names start with "mock".
 */
const mockExtra = { deviceSimulatorUrl: '' };

jest.mock('tsx/cjs', () => ({}));
jest.mock('expo/config', () => ({ getConfig: () => ({ exp: { extra: mockExtra } }) }));
jest.mock('expo/metro-config', () => ({
  getDefaultConfig: () => ({ resolver: { assetExts: [] }, transformer: {}, server: {} }),
}));

const start = process.cwd();
const folder = mkdtempSync(join(tmpdir(), 'app-'));
// The paths of the Firebase files are relative, so they are all created in this temporary folder.
beforeAll(() => process.chdir(folder));
afterAll(() => {
  process.chdir(start);
  rmSync(folder, { recursive: true });
});

test.each(['android', 'ios'] as const)(
  'a release for the store refuses the folder %s of a development build',
  async (platform) => {
    const { getTransformOptions } = require('./metro.config').transformer;
    const bundle = (dev: boolean, sandbox: string) => {
      mockExtra.deviceSimulatorUrl = sandbox;
      return getTransformOptions([], { dev, platform });
    };
    // Passes because there is no project file yet.
    await bundle(false, '');
    cpSync(firebaseFiles({} as BuildSettings)[platform], projectFiles[platform]);
    await expect(bundle(false, '')).rejects.toThrow('expo prebuild');
    await bundle(true, '');
    await bundle(false, 'http://sandbox.test/device');
  },
);
