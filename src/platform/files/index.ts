import type { Files } from './types';

export type { FileInfo, Files } from './types';

/** In a browser, local files are `blob:` and `data:` addresses. */
export const files: Files = {
  async getInfo(uri) {
    try {
      return { exists: true, size: (await read(uri)).size };
    } catch {
      return { exists: false, size: 0 };
    }
  },
  async readAsBase64(uri) {
    const bytes = new Uint8Array(await (await read(uri)).arrayBuffer());
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  },
  async remove(uri) {
    URL.revokeObjectURL(uri);
  },
};

async function read(uri: string): Promise<Blob> {
  return (await fetch(uri)).blob();
}
