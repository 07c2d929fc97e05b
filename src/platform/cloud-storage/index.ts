/*
 * Sends uploads to the sandbox if its address is set, or else only notes their path and size. The
 * noting variant replaces just the two upload methods and keeps the sandbox's retry time and
 * download addresses.
 */
import { browserFiles } from '@/platform/files/browserFiles';
import { toAddress } from '@/platform/files/toAddress';
import { simulatedDevice } from '@/platform/simulated-device';
import { deviceSimulatorUrl } from '@/settings';
import { sandboxStorage } from './sandboxStorage';
import type { CloudStorage } from './types';

const readFile = (localUri: string) => browserFiles.read(toAddress(localUri));

const inSandbox = sandboxStorage(readFile);

/** Used where no sandbox runs, as in unit tests: the simulated phone notes what was uploaded. */
const recorded: CloudStorage = {
  ...inSandbox,
  async uploadFile(path, localUri) {
    // The file is really read, so an unreadable one fails here too.
    simulatedDevice.report('upload', { path, size: (await readFile(localUri)).size });
  },
  async uploadBytes(path, { length }) {
    simulatedDevice.report('upload', { path, size: length });
  },
};

export const cloudStorage = deviceSimulatorUrl ? inSandbox : recorded;
