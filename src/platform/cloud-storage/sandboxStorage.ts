import { deviceSimulatorUrl } from '@/settings';
import type { CloudStorage } from './types';

/** Ten minutes, the default of the library that phones use. */
let retryTime = 600_000;

/** Uses the sandbox in place of the cloud, in browsers and on phones in development. */
export const sandboxStorage = (
  readFile: (localUri: string) => Promise<Blob | Uint8Array<ArrayBuffer>>,
): CloudStorage => ({
  async setRetryTime(limit) {
    retryTime = limit;
  },
  async uploadFile(path, localUri) {
    await upload(path, await readFile(localUri));
  },
  uploadBytes: (path, bytes) => upload(path, new Uint8Array(bytes)),
  getDownloadUrl: async (path) => address(path),
});

async function upload(path: string, content: Blob | Uint8Array<ArrayBuffer>) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), retryTime);
  try {
    const request = { method: 'PUT', body: content, signal: abort.signal };
    const answer = await fetch(address(path), request);
    if (!answer.ok) throw new Error(`File storage answered ${answer.status}`);
  } finally {
    clearTimeout(timer);
  }
}

const address = (path: string) =>
  `${deviceSimulatorUrl}/storage/${path.split('/').filter(Boolean).map(encodeURIComponent).join('/')}`;
