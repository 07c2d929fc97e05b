import { browserFiles } from '@/platform/files/browserFiles';
import { toAddress } from '@/platform/files/toAddress';
import { simulatedDevice } from '@/platform/simulated-device';
import { deviceSimulatorUrl } from '@/settings';
import type { CloudStorage } from './types';

export type { CloudStorage } from './types';

/** The phones' library begins with ten minutes. */
let retryTime = 600_000;

export const cloudStorage: CloudStorage = {
  async setRetryTime(limit) {
    retryTime = limit;
  },
  async uploadFile(path, localUri) {
    await upload(path, await browserFiles.read(toAddress(localUri)));
  },
  uploadBytes: (path, bytes) => upload(path, new Blob([new Uint8Array(bytes)])),
  getDownloadUrl: async (path) => address(path),
};

async function upload(path: string, content: Blob) {
  if (!deviceSimulatorUrl) {
    simulatedDevice.report('upload', { path, size: content.size });
    return;
  }
  const signal = AbortSignal.timeout(retryTime);
  const answer = await fetch(address(path), { method: 'PUT', body: content, signal });
  if (!answer.ok) throw new Error(`File storage answered ${answer.status}`);
}

function address(path: string) {
  return `${deviceSimulatorUrl}/storage/${path.split('/').filter(Boolean).map(encodeURIComponent).join('/')}`;
}
